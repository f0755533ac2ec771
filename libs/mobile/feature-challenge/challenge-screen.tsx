import { ComingScreen, ScrollView } from '@sylva/ui-kit';
import { StreakCard } from './streak-card';
import { useTabBarHeight } from './use-tab-bar';

/** How the running challenge goes. */
export const ChallengeScreen = () => (
  <ScrollView edges={['left', 'right']} contentContainerStyle={{ paddingBottom: useTabBarHeight() + 16 }}>
    <StreakCard />
    <ComingScreen title="Challenge" />
  </ScrollView>
);
