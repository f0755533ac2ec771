import { useListedName, userIdState } from '@sylva/data-access';
import type { PublicProfile } from '@sylva/types';
import { ListItem, Seedling } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import type { StyleProp, ViewStyle } from 'react-native';
import { useRowLabel } from '../use-row-label';

interface Props {
  /** The member's entry in the list, with the seedlings earned in the group. */
  member: PublicProfile;
  /** When the list was fetched, in milliseconds. */
  since: number;
  rank: number;
  showSeedlings?: boolean;
  /** How long the name is kept once the row is gone. */
  gcTime?: number;
  style?: StyleProp<ViewStyle>;
}

export function LeaderboardMemberItem({ member, since, rank, showSeedlings = true, gcTime, style }: Props) {
  const name = useListedName({ member, since, gcTime });
  const isOwn = member.id === useAtomValue(userIdState);
  const seedlings = showSeedlings ? (member.seedlingsEarned ?? 0) : undefined;
  const label = useRowLabel({ rank, name, seedlings, isOwn });
  return (
    <ListItem
      aria-label={label}
      left={rank}
      icon={<ListItem.Avatar name={member.id} picture={member.profilePicture} />}
      title={name}
      right={seedlings !== undefined && <Seedling amount={seedlings} />}
      highlighted={isOwn}
      style={style}
    />
  );
}
