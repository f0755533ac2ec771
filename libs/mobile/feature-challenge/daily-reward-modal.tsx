import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  availableSeedlingsState,
  canPlantWith,
  completedOnboardingState,
  completeOnboarding,
  initialBottomTabRouteState,
  openOverTabsState,
  refreshReviews,
  smallestCostOf,
  streakState,
  tellFailure,
  useProjectProvider,
  useTheme,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { restoresHabitat } from '@sylva/types';
import { Button, CenteredModal, Heading, SyTrans, Text } from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue, useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet } from 'react-native';
import { pictures } from './assets';
import { explanationFor } from './reward-text';

type Props = NativeStackScreenProps<Routes, ScreenName.dailyReward>;

const TABS = [ScreenName.home, ScreenName.forestBottomSheet, ScreenName.challengeBottomSheet];

/** What a daily review ends with. */
export function DailyRewardModal({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('challenge');
  const { amount, impact = 0, numberOfActions = 0, isWelcomeReward = false } = params;
  const { id: theme = 'default' } = useTheme();
  const { data: provider } = useProjectProvider('project-provider');
  const canPlant = canPlantWith(useAtomValue(availableSeedlingsState), provider);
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
      const last = isForestNext ? ScreenName.forestBottomSheet : ScreenName.challengeBottomSheet;
      const index = TABS.indexOf(last);
      // The tabs may not be there yet.
      setFirstTab(last);
      const routes = TABS.slice(0, index + 1).map((name) => ({ name }));
      navigation.reset({ routes: [{ name: ScreenName.mainBottomTabs, state: { index, routes } }] });
    },
    onError: (_error, isDismissed) => {
      tellFailure();
      // Nobody is left without a way on.
      if (isDismissed) openOverTabs({ name: ScreenName.dailyReward, params });
    },
  });

  const isRestoring = restoresHabitat(provider?.attributes.uid);
  const action = isRestoring ? 'daily-reward.cta-restore' : 'daily-reward.cta-plant';
  const explanation = explanationFor({ impact, streak, isRestoring, isWelcomeReward });
  return (
    <CenteredModal style={own.content} onDismiss={() => leave.isPending || leave.mutate(true)}>
      <Heading type="h1">
        {t(isWelcomeReward ? 'daily-reward.header-welcome-reward' : 'daily-reward.header')}
      </Heading>
      <Image source={theme === 'default' ? pictures.seedling : pictures.quendaSeedling} />
      <Heading type="h4">{t('daily-reward.seedlings', { amount: String(amount), count: amount })}</Heading>
      <Text type="p" style={own.text}>
        <SyTrans
          t={t}
          i18nKey={explanation}
          count={numberOfActions}
          values={{ impact, numberOfActions, smallestCost: smallestCostOf(provider) }}
        />
      </Text>
      <Button
        size="medium"
        state={leave.isPending ? 'active' : 'enabled'}
        onPress={() => leave.mutate(false)}
      >
        {t(canPlant ? action : 'daily-reward.cta-great')}
      </Button>
    </CenteredModal>
  );
}

const own = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  text: { paddingBottom: 0, textAlign: 'center' },
});
