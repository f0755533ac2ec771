/*
 * Draws one row of a ranking of teams or sites and highlights it if the user is a member of that
 * group. The caller supplies the rank, as the row knows nothing of its neighbours. Name, rank,
 * seedlings and ownership also go into one label for screen readers.
 */
import { hasMember, userIdState } from '@sylva/data-access';
import type { Group } from '@sylva/types';
import { ListItem, Seedling } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { nameOf } from '../name-of';
import { useRowLabel } from '../use-row-label';

interface Props {
  /** A team, or a site. */
  group: Group;
  rank: number;
  isSite?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function LeaderboardTeamItem({ group, rank, isSite = false, style }: Props) {
  const name = nameOf(group);
  const isOwn = hasMember(group, useAtomValue(userIdState));
  // Sites show their total and teams their average per member. A group with 120 seedlings and an
  // average of 7.5 shows 120 as a site and 7.5 as a team; a missing figure counts as 0.
  const seedlings = (isSite ? group.seedlingsEarned : group.seedlingsEarnedPerMember) ?? 0;
  const label = useRowLabel({ rank, name, seedlings, isOwn });
  return (
    <ListItem
      aria-label={label}
      left={rank}
      icon={<ListItem.Avatar name={group.id} picture={group.image} />}
      title={name}
      right={<Seedling amount={seedlings} style={!isSite && own.average} />}
      highlighted={isOwn}
      style={style}
    />
  );
}

const own = StyleSheet.create({
  // An average can have many decimals, which would leave no room for the name.
  average: { maxWidth: '35%' },
});
