import { type NavigationProp, StackActions } from '@react-navigation/native';
import { tellFailure, updateProfile } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { useStreak } from '../streak/use-streak';

/** Leads on from a review: to the streak, if there is one to praise, and then to the reward. */
export function useWayToReward(navigation: NavigationProp<Routes>) {
  // `saveStreak` would also store 0 and tell the push service. The streak card does both.
  const streak = useStreak(({ count }) => {
    if (count) updateProfile({ streak: count }).catch(tellFailure);
  });
  // Only days in a row are praised. `count` would also forgive a missed weekend.
  const next = (streak?.unbroken ?? 0) > 1 ? ScreenName.challengeStreak : ScreenName.dailyReward;
  return {
    open: (params: Routes[ScreenName.dailyReward]) => navigation.navigate(next, params),
    replace: (params: Routes[ScreenName.dailyReward]) =>
      navigation.dispatch(StackActions.replace(next, params)),
  };
}
