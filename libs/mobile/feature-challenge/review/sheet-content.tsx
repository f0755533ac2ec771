import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { lastAnswerQuery, todaysReviewsQuery } from '@sylva/data-access';
import { NavigatorID, type Routes, type ScreenName } from '@sylva/navigation';
import { closeSheet, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { useRunningChallenge } from '../use-running-challenge';

interface Props {
  /** Whether the user is about to answer. The sheet then stays, even if another device sends an answer. */
  isBegun?: boolean;
  children: ReactNode;
}

/** The content of a sheet, with room for the main tab bar. Closes the sheet once the answer is sent. */
export function SheetContent({ isBegun = false, children }: Props) {
  const navigation = useNavigation();
  const { day } = useRoute<RouteProp<Routes, ScreenName.dailyReview>>().params;
  const { habit } = useRunningChallenge();
  const { data: lastAnswer } = useQuery(lastAnswerQuery(habit));
  const [earlierAnswer] = useState(lastAnswer);
  const { data: reviews } = useQuery(todaysReviewsQuery(habit, day));
  const isAnswered = lastAnswer !== undefined && lastAnswer !== earlierAnswer;
  // Another device may have sent the answer.
  const isOver = !habit || (!isBegun && Boolean(reviews?.length));

  useEffect(() => {
    if (isOver) return closeSheet(navigation);
    // The sheet stays open below the screens that follow the answer. It closes when the user returns from them.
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
