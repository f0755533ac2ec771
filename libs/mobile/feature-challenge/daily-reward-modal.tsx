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

type Props = NativeStackScreenProps<Routes, ScreenName.dailyReward>;

/** What a daily review ends with. */
export function DailyRewardModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  const { amount, impact = 0, numberOfActions = 0, isWelcomeReward = false } = params;
  const { canPlant, isRestoring, smallestCost } = usePlantingChance();
  const streak = useAtomValue(streakState);
  const isOnboarded = useAtomValue(completedOnboardingState);
  const setFirstTab = useSetAtom(initialBottomTabRouteState);
  const openOverTabs = useSetAtom(openOverTabsState);

  const leave = useMutation({
    mutationFn: async (_isDismissed: boolean) => {
      if (!isOnboarded) await completeOnboarding();
      await refreshReviews();
    },
    onSuccess: (_data, isDismissed) => {
      const isForestNext = canPlant && !(isOnboarded && isDismissed);
      // Who has closed it may have gone elsewhere meanwhile.
      const chosen = isOnboarded && isDismissed && tabInFront(navigation);
      const tab = chosen || (isForestNext ? ScreenName.forestBottomSheet : ScreenName.challengeBottomSheet);
      // The tabs may not be there yet.
      setFirstTab(tab);
      openTab(navigation, tab);
    },
    onError: (_error, isDismissed) => {
      tellFailure();
      // Nobody is left without a way on.
      if (isDismissed) openOverTabs({ name: ScreenName.dailyReward, params });
    },
  });

  return (
    <RewardModal
      title={t(isWelcomeReward ? 'daily-reward.header-welcome-reward' : 'daily-reward.header')}
      amount={amount}
      buttonState={leave.isPending ? 'active' : 'enabled'}
      onPress={() => leave.mutate(false)}
      onDismiss={() => leave.isPending || leave.mutate(true)}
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
