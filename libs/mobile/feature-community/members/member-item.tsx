import { groupPublicProfileQuery, useListedName } from '@sylva/data-access';
import { ListItem } from '@sylva/ui-kit';
import { MINUTE } from '@sylva/util';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { useRowLabel } from '../use-row-label';

/** Rows that soon come back into view are not fetched again. Later they leave the cache: a large team would fill it. */
const LISTED = { staleTime: MINUTE, gcTime: 5 * MINUTE };

interface Props {
  /** The member's id. */
  id: string;
  /** The team's id. */
  groupId: string;
  isAdmin: boolean;
  /** With a value, the row shows whether the member is chosen. */
  selected?: boolean;
  /** The place in the list, from 1 on. */
  rank: number;
  onPress: () => void;
  /** Called when the member's record cannot be loaded. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A member whom the team's leads can choose. */
export function MemberItem({ id, groupId, isAdmin, selected, rank, onPress, onFailure, style }: Props) {
  const { t } = useTranslation('community');
  const {
    data: member,
    dataUpdatedAt,
    isLoadingError,
  } = useQuery({ ...groupPublicProfileQuery(groupId, id), ...LISTED });
  const name = useListedName({ member: member ?? { id }, since: dataUpdatedAt, gcTime: LISTED.gcTime });
  useEffect(() => {
    if (isLoadingError) onFailure();
  }, [isLoadingError, onFailure]);

  const title = name && isAdmin ? t('member-management.name-team-lead', { name }) : name;
  const label = useRowLabel({ rank, name: title });
  if (!member) return <ListItem isLoading style={style} />;
  return (
    <ListItem
      aria-label={label}
      left={rank}
      icon={<ListItem.Avatar name={id} picture={member.profilePicture} />}
      title={title}
      selected={selected}
      onPress={onPress}
      style={style}
    />
  );
}
