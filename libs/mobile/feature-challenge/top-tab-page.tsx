import { BOTTON_SHEET_HANDLE_HEIGHT, ScrollView, useTabBarHeight } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { type ReactNode, useDeferredValue } from 'react';

/** What a tab at the top shows. Its last line stays clear of the main tab bar, and of a review that was put off. */
export function TopTabPage({ children }: { children: ReactNode }) {
  // Drawn at once, a long page would hold up the press that opens it.
  const isOpen = useDeferredValue(true, false);
  return (
    <ScrollView
      edges={['left', 'right']}
      contentContainerStyle={[
        readingWidth,
        { paddingBottom: useTabBarHeight() + BOTTON_SHEET_HANDLE_HEIGHT + 24 },
      ]}
    >
      {isOpen && children}
    </ScrollView>
  );
}
