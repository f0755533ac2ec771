import { groupQuery } from '@sylva/data-access';
import { Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';

interface Props {
  /** The team's. */
  groupId: string;
}

export function TeamOverview({ groupId }: Props) {
  const { data: team } = useQuery(groupQuery(groupId));
  return <Text>{team?.members.length}</Text>;
}
