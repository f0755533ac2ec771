import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { lastAnswerQuery, todaysReviewsQuery } from '@sylva/data-access';
import { NavigatorID, type Routes, type ScreenName } from '@sylva/navigation';
import { closeSheet, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useEffect } from 'react';
import { useRunningChallenge } from '../use-running-challenge';

interface Props {
  /** Whether the user is about to answer. Nobody takes the sheet away then. */
  isBegun?: boolean;
  children: ReactNode;
}

/** What a sheet asks, clear of the main tab bar. */
export function SheetContent({ isBegun = false, children }: Props) {
  const navigation = useNavigation();
  const { day } = useRoute<RouteProp<Routes, ScreenName.dailyReview>>().params;
  const { habit } = useRunningChallenge();
  const { data: lastAnswer = '' } = useQuery(lastAnswerQuery(habit));
  const { data: reviews } = useQuery(todaysReviewsQuery(habit, day));
  const isAnswered = lastAnswer >= day;
  // Another device may have sent the answer.
  const isOver = !habit || (!isBegun && Boolean(reviews?.length));

  useEffect(() => {
    if (isOver) return closeSheet(navigation);
    // It stays below all that the answer leads to, and is done when the user is back from there.
    if (isAnswered)
      return navigation.getParent(NavigatorID.rootStack)?.addListener('focus', () => closeSheet(navigation));
  }, [navigation, isOver, isAnswered]);

  return (
    <ScrollView
      isBottomSheet
      edges={[]}
      contentContainerStyle={{ paddingTop: 0, paddingBottom: useTabBarHeight() + 24 }}
    >
      {children}
    </ScrollView>
  );
}
