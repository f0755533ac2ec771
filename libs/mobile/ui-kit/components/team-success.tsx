/*
 * Draws a centred modal with a title, a picture, a subtitle and a caption, and below them either
 * one button or a pair to decline and accept. What the buttons do and which state they show comes
 * from the caller, as the component keeps no state of its own.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { pictures } from '../assets';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';
import { useLowScreen } from '../atoms/use-low-screen';
import { Button, type ButtonState } from '../molecules/button';
import { ButtonRow } from '../molecules/button-row';
import { CenteredModal } from './centered-modal';

interface Props {
  title: string;
  subtitle: string;
  caption: ReactElement;
  /** A picture's address. */
  image?: string;
  /**
   * Shows the pair of buttons only together with `secondaryButton`. Without that, the single
   * button appears even for an invite.
   */
  isInvite?: boolean;
  /**
   * Accepts an invite if there are two buttons, and otherwise belongs to the single one.
   */
  primaryButton: () => void;
  primaryButtonState?: ButtonState;
  /**
   * Declines an invite. Without `isInvite` it has no button.
   */
  secondaryButton?: () => void;
  secondaryButtonState?: ButtonState;
  onDismiss?: () => void;
}

/** Welcomes someone to a team, or asks whether to join it. */
export function TeamSuccess({
  title,
  subtitle,
  caption,
  image,
  isInvite = false,
  primaryButton,
  primaryButtonState,
  secondaryButton,
  secondaryButtonState,
  onDismiss,
}: Props) {
  const { t } = useTranslation('onboarding');
  const { isLow } = useLowScreen();
  // Sets the picture's side on low screens: a height of 500 gives 500 / 5 = 100 in place of 180.
  const { height } = useWindowDimensions();
  // On low screens, a smaller picture leaves room for the buttons.
  const side = isLow ? height / 5 : 180;
  // A function, since the same button stands either alone or second in the row, and only its label
  // differs.
  const primary = (label: string) => (
    <Button
      size="medium"
      state={primaryButtonState}
      onPress={primaryButton}
      style={own.button}
      textWrapperStyle={isInvite && own.answer}
    >
      {label}
    </Button>
  );
  return (
    <CenteredModal onDismiss={onDismiss}>
      <Heading type="h1">{title}</Heading>
      <Image
        source={image ? { uri: image } : pictures.peopleOnTheirPhones}
        style={[own.picture, { width: side, height: side }]}
      />
      <Heading type="h4" style={own.text}>
        {subtitle}
      </Heading>
      <Text type="tabText" style={[own.text, own.caption]}>
        {caption}
      </Text>
      {isInvite && secondaryButton ? (
        <ButtonRow>
          <Button
            type="secondary"
            size="medium"
            state={secondaryButtonState}
            onPress={secondaryButton}
            style={own.button}
            textWrapperStyle={own.answer}
          >
            {t('invite-team-member-modal.decline-button')}
          </Button>
          {primary(t('invite-team-member-modal.accept-button'))}
        </ButtonRow>
      ) : (
        primary(t('join-team-success-modal.cool-button'))
      )}
    </CenteredModal>
  );
}

/**
 * The picture's radius of 90 is half its usual side of 180, which makes it a circle. With a side
 * above 180, only its corners would be round.
 */
const own = StyleSheet.create({
  picture: { alignSelf: 'center', marginTop: 8, marginBottom: 24, borderRadius: 90 },
  text: { paddingHorizontal: 16, paddingBottom: 8 },
  caption: { textAlign: 'center' },
  button: { minWidth: 112, marginHorizontal: 4, marginBottom: 0 },
  // Both answers fit side by side on a small phone.
  answer: { paddingHorizontal: 8 },
});
