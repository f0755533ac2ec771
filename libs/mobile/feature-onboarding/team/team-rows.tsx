import { JoinTeamListItem, LoadingRows } from '@sylva/feature-community';
import type { Group } from '@sylva/types';
import { Awaited } from '@sylva/ui-kit';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends ComponentProps<typeof Awaited> {
  teams: Group[];
  /** Number of placeholders while loading. */
  awaited?: number;
}

/** Teams to join, or what shows that they are loading or have failed to load. */
export const TeamRows = ({ teams, awaited = 3, query }: Props) => (
  <View style={own.rows}>
    {query.isLoading ? <LoadingRows amount={awaited} /> : <Awaited query={query} />}
    {teams.map((team) => (
      <JoinTeamListItem key={team.id} team={team} />
    ))}
  </View>
);

const own = StyleSheet.create({ rows: { gap: 8 } });
