import { JoinTeamListItem } from '@sylva/feature-community';
import type { Group } from '@sylva/types';
import { Awaited } from '@sylva/ui-kit';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends ComponentProps<typeof Awaited> {
  teams: Group[];
}

/** Teams to join, and what becomes of asking for them. */
export const TeamRows = ({ teams, query }: Props) => (
  <View style={own.rows}>
    <Awaited query={query} />
    {teams.map((team) => (
      <JoinTeamListItem key={team.id} team={team} />
    ))}
  </View>
);

const own = StyleSheet.create({ rows: { gap: 8 } });
