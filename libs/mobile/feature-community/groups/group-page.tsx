import { DrawnLater, ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';

/** The page of a company, a site or a team. */
export const GroupPage = ({ children }: { children: ReactNode }) => (
  <ScrollView edges={['left', 'right']} contentContainerStyle={readingWidth}>
    <DrawnLater>{children}</DrawnLater>
  </ScrollView>
);
