import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { challengeReviewsQuery, lastAnswerQuery, type Review, todaysReviewsQuery } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { dueSheet } from './due-sheet';
import { useRunningChallenge } from '../use-running-challenge';
import { useToday } from './use-today';

interface Options {
  /** Whether the user is answering. Until that is over, no other sheet opens, even if a new day begins. */
  isBegun: boolean;
  /** Called before a sheet opens. */
  beforeOpen: () => void;
}

/** Opens the due sheet once a day, whichever main tab is open. */
export function useDueSheet(
  navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>,
  { isBegun, beforeOpen }: Options,
) {
  const { habit, start, isFetching } = useRunningChallenge();
  const today = useToday();
  const { data: lastAnswer = 0 } = useQuery(lastAnswerQuery(habit));
  const ofChallenge = useQuery(challengeReviewsQuery(habit, start));
  const ofToday = useQuery(todaysReviewsQuery(habit, today));

  // The cached lists may lack the last review. Only lists fetched today, and after this hook started, count.
  const fresh = ({ data, dataUpdatedAt, isFetchedAfterMount }: UseQueryResult<Review[]>) =>
    isFetchedAfterMount && dataUpdatedAt >= today ? data : undefined;
  const sheet = dueSheet({
    isRunning: Boolean(habit),
    isAnswered: dayjs(lastAnswer).isSame(today, 'day'),
    ofChallenge: fresh(ofChallenge),
    ofToday: fresh(ofToday),
  });

  // Decide nothing before a refetch has succeeded: its result may be that no sheet is due any more.
  const isChanging =
    isFetching ||
    [ofChallenge, ofToday].some(({ isRefetching, isRefetchError }) => isRefetching || isRefetchError);
  const [{ due, day }, settle] = useState({ due: sheet, day: today });
  if (!isBegun && !isChanging && (due !== sheet || day !== today)) settle({ due: sheet, day: today });

  const prepare = useEffectEvent(beforeOpen);
  useEffect(() => {
    if (!due) return;
    const open = () => {
      prepare();
      navigation.navigate(ScreenName.challengeBottomSheet, { screen: due, params: { day }, initial: false });
    };
    const tabs = navigation.getParent();
    if (!tabs || tabs.isFocused()) return open();
    // Opened now, the sheet would close the screens over the tabs, and what was typed or earned there would be lost.
    const stop = tabs.addListener('focus', () => {
      stop();
      open();
    });
    return stop;
  }, [navigation, due, day]);
}
