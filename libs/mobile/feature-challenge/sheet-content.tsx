import { useNavigation } from '@react-navigation/native';
import { closeSheet, ScrollView } from '@sylva/ui-kit';
import { type ReactNode, useEffect } from 'react';
import { useRunningChallenge } from './use-running-challenge';
import { useTabBarHeight } from './use-tab-bar';

interface Props {
  minHeight?: number;
  children: ReactNode;
}

/** What a sheet asks, clear of the main tab bar. It ends with the challenge. */
export function SheetContent({ minHeight, children }: Props) {
  const isOver = !useRunningChallenge().habit;
  const navigation = useNavigation();
  useEffect(() => {
    if (isOver) closeSheet(navigation);
  }, [navigation, isOver]);
  return (
    <ScrollView
      isBottomSheet
      edges={[]}
      contentContainerStyle={{ minHeight, paddingTop: 0, paddingBottom: useTabBarHeight() + 24 }}
    >
      {children}
    </ScrollView>
  );
}
