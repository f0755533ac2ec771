import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { inAppNotificationState } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { Button, CenteredModal, Heading, pictures, Text } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { Image, StyleSheet } from 'react-native';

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

const NoticeModal = ({ heading, uri, subheading, text, buttonText, onPress, onDismiss }: Props) => (
  <CenteredModal style={own.content} onDismiss={onDismiss}>
    <Heading type="h1" style={own.text}>
      {heading}
    </Heading>
    <Image source={uri ? { uri } : pictures.treeGrow} style={own.picture} />
    <Heading type="h4" style={own.text}>
      {subheading}
    </Heading>
    <Text type="p" style={own.text}>
      {text}
    </Text>
    <Button size="medium" onPress={onPress}>
      {buttonText}
    </Button>
  </CenteredModal>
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
  const notice = useAtomValue(inAppNotificationState);
  return notice && <NoticeModal {...notice} onPress={navigation.goBack} />;
}

const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  text: { textAlign: 'center' },
  picture: { width: 160, height: 160 },
});
