import { ComingScreen, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { StreakCard } from '../streak/streak-card';

/** How the running challenge goes. */
export const ChallengeScreen = () => (
  <ScrollView edges={['left', 'right']} contentContainerStyle={{ paddingBottom: useTabBarHeight() + 16 }}>
    <StreakCard />
    <ComingScreen title="Challenge" />
  </ScrollView>
);
