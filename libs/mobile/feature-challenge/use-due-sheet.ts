import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { challengeReviewsQuery, type Review, todaysReviewsQuery } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { DATE_FORMAT } from '@sylva/util';
import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { dueSheet } from './due-sheet';
import { useRunningChallenge } from './use-running-challenge';

/** Opens the sheet that is due, once a day, from whichever tab is in front. `begin` is told before. */
export function useDueSheet(
  navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>,
  begin: () => void,
) {
  const { habit, start, isFetching } = useRunningChallenge();
  const ofChallenge = useQuery(challengeReviewsQuery(habit, start));
  const ofToday = useQuery(todaysReviewsQuery(habit));

  // A device may remember the day before, or not yet the last review: only what the server says from now on counts.
  const [since] = useState(Date.now);
  const fresh = ({ data, dataUpdatedAt }: UseQueryResult<Review[]>) =>
    dataUpdatedAt > since ? data : undefined;
  const sheet = dueSheet({
    isRunning: Boolean(habit),
    ofChallenge: fresh(ofChallenge),
    ofToday: fresh(ofToday),
  });
  const { dataUpdatedAt } = sheet === ScreenName.startTheChallenge ? ofChallenge : ofToday;
  const today = dayjs(dataUpdatedAt).format(DATE_FORMAT);

  // While the challenge is being fetched, it may turn out to be over.
  const [{ due, day }, settle] = useState({ due: sheet, day: today });
  if (!isFetching && (due !== sheet || day !== today)) settle({ due: sheet, day: today });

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
