/*
 * Shows the reward of a review and takes the user from there to a main tab. The button waits for
 * the `leave` mutation, which refreshes the reviews first. Dismissing does not wait if the user is
 * onboarded: the refresh then runs in the background. A user who is not onboarded goes through
 * `leave` either way, so that onboarding is completed before a tab opens.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  completedOnboardingState,
  completeOnboarding,
  initialBottomTabRouteState,
  openOverTabsState,
  refreshReviews,
  streakState,
  tellFailure,
} from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { type Routes, ScreenName } from '@sylva/navigation';
import { SyTrans } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { openTab } from './open-tab';
import { RewardModal } from './reward-modal';
import { explanationFor } from './reward-text';
import { usePlantingChance } from './use-planting-chance';

type Props = NativeStackScreenProps<Routes, ScreenName.dailyReward>;

/** The reward for a daily review. */
export function DailyRewardModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  const { writeFigure } = useWriting();
  // An `impact` of 0, also when it is missing, makes `explanationFor` go on to the streak and the
  // other reasons.
  const { amount = 0, impact = 0, numberOfActions = 0, isWelcomeReward = false } = params;
  const { canPlant, isRestoring, smallestCost } = usePlantingChance();
  const streak = useAtomValue(streakState);
  const isOnboarded = useAtomValue(completedOnboardingState);
  const setFirstTab = useSetAtom(initialBottomTabRouteState);
  const openOverTabs = useSetAtom(openOverTabsState);

  const open = (tab: ScreenName) => {
    // The main tabs may not exist yet. They then begin with this one.
    setFirstTab(tab);
    openTab(navigation, tab);
  };

  // Whether the user was onboarded is passed in at the press, because completing the onboarding
  // may change the stored state before `onSuccess` needs the answer.
  const leave = useMutation({
    // Both calls are awaited, so a failure of either ends in `onError` and no tab opens.
    // Onboarding comes first: if it fails, the reviews are not refreshed.
    mutationFn: async (wasOnboarded: boolean) => {
      if (!wasOnboarded) await completeOnboarding();
      await refreshReviews();
    },
    onSuccess: (_data, wasOnboarded) => {
      // If the user has opened another screen meanwhile, stay there.
      if (wasOnboarded && !navigation.isFocused()) return;
      open(canPlant ? ScreenName.forestBottomSheet : ScreenName.challengeBottomSheet);
    },
    onError: () => {
      tellFailure();
      // If the user has closed the modal meanwhile, open it again. Otherwise there would be no way to retry.
      if (!navigation.isFocused()) openOverTabs({ name: ScreenName.dailyReward, params });
    },
  });

  // Dismissing leads to the challenge tab at once for onboarded users, even if they could plant.
  // For others, a second dismissal is ignored while `leave` is running.
  const dismiss = () => {
    if (isOnboarded) {
      void refreshReviews();
      open(ScreenName.challengeBottomSheet);
    } else if (!leave.isPending) leave.mutate(false);
  };

  return (
    <RewardModal
      title={t(isWelcomeReward ? 'daily-reward.header-welcome-reward' : 'daily-reward.header')}
      amount={amount}
      buttonState={leave.isPending ? 'active' : 'enabled'}
      onPress={() => leave.mutate(isOnboarded)}
      onDismiss={dismiss}
    >
      <SyTrans
        t={t}
        i18nKey={explanationFor({ impact, streak, isRestoring, isWelcomeReward })}
        count={numberOfActions}
        values={{ impact: writeFigure(impact), numberOfActions, smallestCost }}
      />
    </RewardModal>
  );
}
