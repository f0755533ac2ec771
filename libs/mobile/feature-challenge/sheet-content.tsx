import { useNavigation } from '@react-navigation/native';
import { NavigatorID } from '@sylva/navigation';
import { closeSheet, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { type ReactNode, useEffect } from 'react';
import { useIsReviewed } from './use-daily-review';
import { useRunningChallenge } from './use-running-challenge';

/** What a sheet asks, clear of the main tab bar. */
export function SheetContent({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const { habit } = useRunningChallenge();
  const isReviewed = useIsReviewed(habit);

  useEffect(() => {
    if (!habit) return closeSheet(navigation);
    // It stays below all that the answer leads to, and is done when the user is back from there.
    if (isReviewed)
      return navigation.getParent(NavigatorID.rootStack)?.addListener('focus', () => closeSheet(navigation));
  }, [navigation, habit, isReviewed]);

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
