/*
 * Fills a BoardSection with the top members of a company, site or team. `kind` selects the texts
 * and the tooltip size, while the group supplies the entries and the id that the full leaderboard
 * needs.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenName } from '@sylva/navigation';
import type { Group } from '@sylva/types';
import { useTranslation } from 'react-i18next';
import { TopThreeMembersLeaderboard } from '../leaderboards/top-three-members-leaderboard';
import { BoardSection } from './board-section';

/**
 * The keys define which kinds exist, because `kind` is typed from them. A new key also needs its
 * three `member-leaderboard` texts. `satisfies` checks that each size is a pair without widening
 * the keys to string.
 */
const TOOLTIP = { company: [112, 112], site: [180, 140], team: [180, 112] } satisfies Record<
  string,
  [number, number]
>;

interface Props {
  group: Group;
  kind: keyof typeof TOOLTIP;
}

/** The best members of a group. */
export function MembersSection({ group: { id: groupId, members }, kind }: Props) {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  return (
    <BoardSection
      title={t(`${kind}.member-leaderboard.heading`)}
      tooltip={t(`${kind}.member-leaderboard.heading-tooltip`)}
      size={TOOLTIP[kind]}
      ranked={members}
      action={t(`${kind}.member-leaderboard.action`)}
      onPress={() => navigation.navigate(ScreenName.memberLeaderboard, { groupId })}
    >
      <TopThreeMembersLeaderboard groupId={groupId} amount={members.length} />
    </BoardSection>
  );
}
