/*
 * Sums up a team in a card: its leads by name, its number of members, the state of the lock for
 * leads, and the actions. The team, the role and the lock come from the same hooks that
 * `TeamActions` uses with the same id. Names of leads are looked up separately and can arrive
 * after the team.
 */
import { useMemberNames, userIdState } from '@sylva/data-access';
import { Card, pictures, SyTrans, Text } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { TeamActions } from './team-actions';
import { useLock } from './use-lock';
import { useIsLead, useTeam } from './use-team';

interface Props {
  /** The team's id. */
  groupId: string;
}

/** Who is in a team and leads it, and what the user can do there. */
export function TeamOverview({ groupId }: Props) {
  const { t } = useTranslation('community');
  const uid = useAtomValue(userIdState);
  // While the team is unknown both lists are empty, so the card is drawn with counts of 0 instead
  // of waiting.
  const { admins = [], members = [] } = useTeam(groupId) ?? {};
  const isLead = useIsLead(groupId);
  const { isLocked } = useLock(groupId);
  // Relies on each name standing at the index of its id. With leads 'u1' and 'u2' and the user
  // 'u2', only the second name gets the wording for the user. Unknown names must therefore stay in
  // place here and be filtered out later.
  const names = useMemberNames(admins).map((name, place) =>
    name && admins[place] === uid ? t('team.overview.name-you', { name }) : name,
  );
  // `count` is the number of leads, not of known names, so the wording does not switch between
  // singular and plural while names arrive.
  return (
    <Card style={own.card}>
      <Figure picture={pictures.crown}>
        <SyTrans
          t={t}
          i18nKey="team.overview.team-leads"
          count={admins.length}
          // The others follow as soon as their names are known.
          values={{ teamLeads: names.filter(Boolean) }}
        />
      </Figure>
      <Figure picture={pictures.fire}>
        <SyTrans
          t={t}
          i18nKey="team.overview.active-member"
          count={members.length}
          values={{ members: members.length }}
        />
      </Figure>
      {isLead && (
        <View role="status">
          <Text type="p" style={own.text}>
            <SyTrans t={t} i18nKey={`team.overview.${isLocked ? 'team-locked' : 'team-unlocked'}`} />
          </Text>
        </View>
      )}
      <TeamActions groupId={groupId} style={own.actions} />
    </Card>
  );
}

const Figure = ({ picture, children }: { picture: ImageSourcePropType; children: ReactNode }) => (
  <View style={own.figure}>
    <Image source={picture} style={own.picture} />
    <Text type="p" style={[own.text, own.beside]}>
      {children}
    </Text>
  </View>
);

const own = StyleSheet.create({
  card: { flexGrow: 0, gap: 12 },
  figure: { flexDirection: 'row', gap: 12 },
  picture: { width: 24, height: 24 },
  text: { paddingBottom: 0 },
  // Without `minWidth`, a long word would not break.
  beside: { flex: 1, minWidth: 0, paddingTop: 2 },
  actions: { marginTop: 12 },
});
