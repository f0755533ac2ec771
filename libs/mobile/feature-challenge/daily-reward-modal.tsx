/*
 * Shows the reward for a review and leads the user on to the forest or the challenge tab. Button
 * and dismissal both run the same mutation, which completes onboarding if necessary, refreshes the
 * reviews and then opens a tab. They differ in what they pass along: a dismissal also tells which
 * tab was in front, so that a later change of tab is respected.
 */
import { StackActions } from '@react-navigation/native';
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
import { type Routes, ScreenName } from '@sylva/navigation';
import { SyTrans } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { openTab, tabInFront } from './main-tabs';
import { RewardModal } from './reward-modal';
import { explanationFor } from './reward-text';
import { usePlantingChance } from './use-planting-chance';

interface Leaving {
  isDismissed: boolean;
  /** What was in front then. */
  tab?: ScreenName;
}

type Props = NativeStackScreenProps<Routes, ScreenName.dailyReward>;

/** What a daily review ends with. */
export function DailyRewardModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  // The params are optional, so a missing number counts as 0.
  const { amount = 0, impact = 0, numberOfActions = 0, isWelcomeReward = false } = params;
  const { canPlant, isRestoring, smallestCost } = usePlantingChance();
  const streak = useAtomValue(streakState);
  const isOnboarded = useAtomValue(completedOnboardingState);
  const setFirstTab = useSetAtom(initialBottomTabRouteState);
  const openOverTabs = useSetAtom(openOverTabsState);

  // The callbacks belong to the hook and not to the mutate call, because a dismissal can unmount
  // the modal first. Callbacks given to mutate would then not run.
  const leave = useMutation({
    mutationFn: async (_leaving: Leaving) => {
      // Onboarding comes first. If it fails, the refresh is skipped and onError takes over.
      if (!isOnboarded) await completeOnboarding();
      await refreshReviews();
    },
    onSuccess: (_data, { isDismissed, tab: before }) => {
      // Somebody who can plant goes to the forest, unless they are onboarded and dismissed the
      // modal. Everybody else goes to the challenge.
      const isForestNext = canPlant && !(isOnboarded && isDismissed);
      const tab = isForestNext ? ScreenName.forestBottomSheet : ScreenName.challengeBottomSheet;
      // Who has closed it may have gone elsewhere meanwhile.
      const now = tabInFront(navigation);
      // The button passes no tab, so this choice matters only after a dismissal. If the challenge
      // tab was in front and another one is now, the user stays on that other one.
      const next = before && now && now !== before ? now : tab;
      // The tabs may not be there yet.
      setFirstTab(next);
      openTab(navigation, next);
    },
    onError: () => {
      tellFailure();
      // Nobody is left without a way on.
      if (!navigation.isFocused()) openOverTabs({ name: ScreenName.dailyReward, params });
    },
  });

  const dismiss = () => {
    // What lies below is over.
    if (isOnboarded) navigation.dispatch(StackActions.popToTop());
    // A second dismissal while the first is under way must not start the mutation again.
    if (!leave.isPending) leave.mutate({ isDismissed: true, tab: tabInFront(navigation) });
  };

  return (
    <RewardModal
      title={t(isWelcomeReward ? 'daily-reward.header-welcome-reward' : 'daily-reward.header')}
      amount={amount}
      buttonState={leave.isPending ? 'active' : 'enabled'}
      onPress={() => leave.mutate({ isDismissed: false })}
      onDismiss={dismiss}
    >
      <SyTrans
        t={t}
        i18nKey={explanationFor({ impact, streak, isRestoring, isWelcomeReward })}
        count={numberOfActions}
        values={{ impact, numberOfActions, smallestCost }}
      />
    </RewardModal>
  );
}
