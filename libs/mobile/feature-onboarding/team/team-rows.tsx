import { JoinTeamListItem, LoadingRows } from '@sylva/feature-community';
import type { Group } from '@sylva/types';
import { Awaited } from '@sylva/ui-kit';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends ComponentProps<typeof Awaited> {
  teams: Group[];
  /** How many rows keep their place. */
  awaited?: number;
}

/** Teams to join, and what becomes of asking for them. */
export const TeamRows = ({ teams, awaited = 3, query }: Props) => (
  <View style={own.rows}>
    {query.isLoading ? <LoadingRows amount={awaited} /> : <Awaited query={query} />}
    {teams.map((team) => (
      <JoinTeamListItem key={team.id} team={team} />
    ))}
  </View>
);

const own = StyleSheet.create({ rows: { gap: 8 } });
