import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { challengeReviewsQuery, type Review, todaysReviewsQuery } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { DATE_FORMAT } from '@sylva/util';
import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { dueSheet } from './due-sheet';
import { useRunningChallenge } from './use-running-challenge';

/**
 * What the server has said while this is there. A device may remember the day before, or not yet the last review. After
 * a failure the answer before it stands.
 */
function useFresh({ data, dataUpdatedAt, isSuccess, isFetching }: UseQueryResult<Review[]>) {
  const [known, setKnown] = useState<{ reviews?: Review[]; at: number }>({ at: dataUpdatedAt });
  if (isSuccess && !isFetching && dataUpdatedAt !== known.at) setKnown({ reviews: data, at: dataUpdatedAt });
  return known;
}

/** Opens the sheet that is due, once a day, from whichever tab is in front. */
export function useDueSheet(navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>) {
  const { habit, start } = useRunningChallenge();
  const ofChallenge = useFresh(useQuery(challengeReviewsQuery(habit, start)));
  const ofToday = useFresh(useQuery(todaysReviewsQuery(habit)));
  const due = dueSheet({
    isRunning: Boolean(habit),
    ofChallenge: ofChallenge.reviews,
    ofToday: ofToday.reviews,
  });
  const day = dayjs(ofToday.at).format(DATE_FORMAT);

  useEffect(() => {
    if (!due) return;
    const open = () =>
      navigation.navigate(ScreenName.challengeBottomSheet, { screen: due, initial: false, pop: true });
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
