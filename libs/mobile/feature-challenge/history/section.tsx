import { Heading } from '@sylva/ui-kit';
import type { UseQueryResult } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  /** Where its content comes from, if that has to be awaited. */
  query?: Pick<UseQueryResult, 'isLoading' | 'isLoadingError'>;
  children?: ReactNode;
}

/** A part of what is told of a past challenge. The page says it once when some of them cannot be had. */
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
  // About as high as what comes, so that little moves.
  awaited: { height: 240 },
});
