import { BOTTON_SHEET_HANDLE_HEIGHT, DrawnLater, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';

/** What a tab at the top shows. Its last line stays clear of the main tab bar, and of a review that was put off. */
export const TopTabPage = ({ children }: { children: ReactNode }) => (
  <ScrollView
    edges={['left', 'right']}
    contentContainerStyle={[
      readingWidth,
      { paddingBottom: useTabBarHeight() + BOTTON_SHEET_HANDLE_HEIGHT + 24 },
    ]}
  >
    <DrawnLater>{children}</DrawnLater>
  </ScrollView>
);
