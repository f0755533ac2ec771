import { ScrollView } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { useTabBarHeight } from './use-tab-bar';

interface Props {
  minHeight?: number;
  children: ReactNode;
}

/** Keeps what a sheet shows clear of the main tab bar. */
export const SheetContent = ({ minHeight, children }: Props) => (
  <ScrollView
    isBottomSheet
    edges={[]}
    contentContainerStyle={{ minHeight, paddingTop: 0, paddingBottom: useTabBarHeight() + 24 }}
  >
    {children}
  </ScrollView>
);
