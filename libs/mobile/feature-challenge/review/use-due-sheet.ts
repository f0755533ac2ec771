import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { challengeReviewsQuery, lastAnswerQuery, type Review, todaysReviewsQuery } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { dueSheet } from './due-sheet';
import { useRunningChallenge } from '../use-running-challenge';
import { useToday } from './use-today';

/** Opens the sheet that is due, once a day, from whichever tab is in front. `begin` is told before. */
export function useDueSheet(
  navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>,
  begin: () => void,
) {
  const { habit, start, isFetching } = useRunningChallenge();
  const today = useToday();
  const { data: lastAnswer } = useQuery(lastAnswerQuery(habit));
  const ofChallenge = useQuery(challengeReviewsQuery(habit, start));
  const ofToday = useQuery(todaysReviewsQuery(habit, today));

  // A device may not remember the last review: only what the server says from now on counts, and of today.
  const [opened] = useState(Date.now);
  const since = Math.max(opened, dayjs(today).valueOf());
  const fresh = ({ data, dataUpdatedAt }: UseQueryResult<Review[]>) =>
    dataUpdatedAt > since ? data : undefined;
  const sheet = dueSheet({
    isRunning: Boolean(habit),
    isAnswered: lastAnswer === today,
    ofChallenge: fresh(ofChallenge),
    ofToday: fresh(ofToday),
  });

  // While something is being fetched again, it may turn out that nothing is due any more.
  const isChanging = isFetching || ofChallenge.isRefetching || ofToday.isRefetching;
  const [{ due, day }, settle] = useState({ due: sheet, day: today });
  if (!isChanging && (due !== sheet || day !== today)) settle({ due: sheet, day: today });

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
