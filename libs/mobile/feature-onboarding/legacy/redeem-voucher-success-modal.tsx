/*
 * Shows a picture in a modal and, when it is dismissed, completes the onboarding if the app is
 * still in that state.
 */
import { appState, completeOnboarding, initialBottomTabState, tellFailure } from '@sylva/data-access';
import { BottomTabScreens } from '@sylva/navigation';
import { CenteredModal } from '@sylva/ui-kit';
import { useAtomValue, useSetAtom } from 'jotai';
import { Image, StyleSheet } from 'react-native';
import { pictures } from '../assets';

/** Thanks for a voucher. A new user goes on to the main tabs from here. */
export function RedeemVoucherSuccessModal() {
  const state = useAtomValue(appState);
  const setFirstTab = useSetAtom(initialBottomTabState);

  const endOnboarding = () => {
    // For a user past onboarding, closing the modal has no further effect.
    if (state !== 'onboarding') return;
    // Set before the onboarding is completed, so that the choice of tab is already in place when
    // the state changes.
    setFirstTab(BottomTabScreens.habitsTab);
    completeOnboarding().catch(tellFailure);
  };

  return (
    <CenteredModal style={own.content} onDismiss={endOnboarding}>
      <Image source={pictures.trees} style={own.picture} />
    </CenteredModal>
  );
}

const own = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { width: 240, height: 160 },
});
