import { BOTTOM_SHEET_HANDLE_HEIGHT, DrawnLater, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';

/** The page of a top tab. Leaves room below for the main tab bar and for a review sheet that the user has lowered. */
export const TopTabPage = ({ children }: { children: ReactNode }) => (
  <ScrollView
    edges={['left', 'right']}
    contentContainerStyle={[
      readingWidth,
      { paddingBottom: useTabBarHeight() + BOTTOM_SHEET_HANDLE_HEIGHT + 24 },
    ]}
  >
    <DrawnLater>{children}</DrawnLater>
  </ScrollView>
);
