import { Heading } from '@sylva/ui-kit';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  /** The query that loads the content, if there is one. */
  query?: Pick<UseQueryResult, 'isLoading' | 'isLoadingError'>;
  children?: ReactNode;
}

/** A section about a past challenge. Hidden if its query fails: the page shows one error for all sections. */
export function Section({ title, query, children }: Props) {
  if (query?.isLoadingError) return null;
  return (
    <View style={own.section}>
      <Heading type="h2" variant="alt">
        {title}
      </Heading>
      {query?.isLoading ? (
        <ActivityIndicator style={own.awaited} />
      ) : (
        <View style={own.rows}>{children}</View>
      )}
    </View>
  );
}

const own = StyleSheet.create({
  section: { marginTop: 12 },
  rows: { gap: 8 },
  // About as high as the rows, so that little moves when they arrive.
  awaited: { height: 240 },
});
