/*
 * Puts notices from two sources into one modal. `NotificationModal` takes its content and the
 * button's action from the route's parameters, while `InAppNotificationModal` reads its content
 * from an atom and its button goes back.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { inAppNotificationState } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Button, PictureModal, pictures } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';

interface Notice {
  heading: string;
  /** The address of a picture that takes the place of our own. */
  uri?: string;
  subheading: string;
  text: string;
  buttonText: string;
}

interface Props extends Notice {
  onPress: () => void;
  onDismiss?: () => void;
}

/**
 * A missing or empty `uri` falls back to the bundled picture.
 */
const NoticeModal = ({ heading, uri, subheading, text, buttonText, onPress, onDismiss }: Props) => (
  <PictureModal
    title={heading}
    picture={uri ? { uri } : pictures.treeGrow}
    heading={subheading}
    text={text}
    onDismiss={onDismiss}
  >
    <Button size="medium" onPress={onPress}>
      {buttonText}
    </Button>
  </PictureModal>
);

/** Shows a notice from the backend. */
export const NotificationModal = ({
  route: { params },
}: NativeStackScreenProps<Routes, ScreenName.notification>) => (
  <NoticeModal {...params} onPress={params.onCTA} />
);

/** Shows a notice of the app itself. */
export function InAppNotificationModal({
  navigation,
}: NativeStackScreenProps<Routes, ScreenName.inAppNotification>) {
  // Without a notice in the atom the screen draws no modal. `onPress` follows the spread, so going
  // back wins over a field of that name in the notice.
  const notice = useAtomValue(inAppNotificationState);
  return notice && <NoticeModal {...notice} onPress={navigation.goBack} />;
}
