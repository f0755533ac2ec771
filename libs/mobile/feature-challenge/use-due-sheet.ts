import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { challengeReviewsQuery, type Review, todaysReviewsQuery } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { DATE_FORMAT } from '@sylva/util';
import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { dueSheet } from './due-sheet';
import { useRunningChallenge } from './use-running-challenge';

/**
 * What the server has said of a challenge while this is there. A device may remember the day before, or not yet the last
 * review. After a failure the answer before it stands.
 */
function useFresh(
  { data, dataUpdatedAt, isSuccess, isFetching }: UseQueryResult<Review[]>,
  challenge: ReturnType<typeof useRunningChallenge>,
) {
  const { habit } = challenge;
  const [known, setKnown] = useState<{ habit?: string; reviews?: Review[]; at: number }>({
    habit,
    at: dataUpdatedAt,
  });
  if (habit !== known.habit) setKnown({ habit, at: dataUpdatedAt });
  else if (isSuccess && !isFetching && !challenge.isFetching && dataUpdatedAt !== known.at)
    setKnown({ habit, reviews: data, at: dataUpdatedAt });
  return known;
}

/** Opens the sheet that is due, once a day, from whichever tab is in front. `begin` is told before. */
export function useDueSheet(
  navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>,
  begin: () => void,
) {
  const challenge = useRunningChallenge();
  const { habit, start } = challenge;
  const ofChallenge = useFresh(useQuery(challengeReviewsQuery(habit, start)), challenge);
  const ofToday = useFresh(useQuery(todaysReviewsQuery(habit)), challenge);
  const due = dueSheet({
    isRunning: Boolean(habit),
    ofChallenge: ofChallenge.reviews,
    ofToday: ofToday.reviews,
  });
  const day = dayjs(Math.max(ofChallenge.at, ofToday.at)).format(DATE_FORMAT);

  const tell = useEffectEvent(begin);
  useEffect(() => {
    if (!due) return;
    const open = () => {
      tell();
      navigation.navigate(ScreenName.challengeBottomSheet, { screen: due, params: { day }, initial: false });
    };
    const tabs = navigation.getParent();
    if (!tabs || tabs.isFocused()) return open();
    // Whatever lies over the tabs would close, with all that was typed or earned there.
    const stop = tabs.addListener('focus', () => {
      stop();
      open();
    });
    return stop;
  }, [navigation, due, day]);
}
