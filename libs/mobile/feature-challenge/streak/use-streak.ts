/*
 * Turns the fetched reviews into a streak, which stays undefined until the reviews, the habit and
 * the start are all there.
 */
import { streakReviewsQuery } from '@sylva/data-access';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { type Streak, streakOf } from './streak';
import { useRunningChallenge } from '../use-running-challenge';

/** The user's streak in the running challenge. Calls `keep` with it after each fetch, not for cached reviews. */
export function useStreak(keep: (streak: Streak) => void): Streak | undefined {
  const { habit, start } = useRunningChallenge();
  const { data, dataUpdatedAt } = useQuery(streakReviewsQuery(habit, start));
  // State keeps the fetch time of the first render, so reviews cached by then do not count as a
  // new fetch.
  const [remembered] = useState(dataUpdatedAt);
  const streak =
    data && habit && start
      ? streakOf(
          data.map(({ timestamp }) => timestamp.toDate()),
          start.toDate(),
          new Date(),
        )
      : undefined;

  // Reads the latest `streak` and `keep` without making them dependencies. `streakOf` returns a
  // new object on each call, which would run the effect again.
  const tell = useEffectEvent(() => streak && keep(streak));
  useEffect(() => {
    if (dataUpdatedAt !== remembered) tell();
  }, [dataUpdatedAt, remembered]);
  return streak;
}
