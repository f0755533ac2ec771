/*
 * Asks the user to choose between two actions in a card over the dimmed screen. The buttons only
 * call their handlers, so the caller has to close the modal after a choice.
 */
import { StyleSheet } from 'react-native';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { Button } from '../molecules/button';
import { ButtonRow } from '../molecules/button-row';
import { CenteredModal } from './centered-modal';

interface Props {
  title: string;
  subtitle: string;
  primaryText: string;
  onPressPrimary: () => void;
  secondaryText: string;
  /**
   * Not called when the user leaves by the cross, the dimmed screen or the system's way back. Work
   * that must follow every refusal cannot rely on it.
   */
  onPressSecondary: () => void;
  /** Shows a spinner on the primary button, which cannot be pressed meanwhile. */
  isLoading?: boolean;
}

/**
 * `ButtonRow` hands `equal` to its render function. Both buttons take it after their own props, so
 * it wins where they overlap.
 */
export const ConfirmationModal = ({
  title,
  subtitle,
  primaryText,
  onPressPrimary,
  secondaryText,
  onPressSecondary,
  isLoading = false,
}: Props) => (
  <CenteredModal>
    <Heading type="card">{title}</Heading>
    <Text type="p" style={own.subtitle}>
      {subtitle}
    </Text>
    <ButtonRow style={own.buttons}>
      {(equal) => (
        <>
          <Button type="secondary" onPress={onPressSecondary} {...equal}>
            {secondaryText}
          </Button>
          <Button state={isLoading ? 'active' : 'enabled'} onPress={onPressPrimary} {...equal}>
            {primaryText}
          </Button>
        </>
      )}
    </ButtonRow>
  </CenteredModal>
);

const own = StyleSheet.create({
  subtitle: { paddingTop: 8, paddingBottom: 16, fontSize: 14, textAlign: 'center' },
  buttons: { paddingHorizontal: 4 },
});
