/*
 * Shows the position of the user's best team and the number of ranked teams on a trophy card. The
 * query loads the company's ranked teams, and standingOf reduces them to the two numbers shown.
 * Until they arrive the card keeps its title, without a number.
 */
import { customerIdState, rankedTeamsQuery, userIdState, useTheme } from '@sylva/data-access';
import { Awaited, ChallengeProgressCard, Icon, pictures, SyTrans, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { standingOf } from './standing-of';

/** Where the user's team stands among all teams of the company. */
export function TeamPosition({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation('challenge');
  const { alt } = useTheme().colors.text;
  const uid = useAtomValue(userIdState);
  const teams = useQuery({
    ...rankedTeamsQuery(useAtomValue(customerIdState)),
    // The cache keeps the whole ranked list, and only this component sees the reduced form. The
    // function is new on each render, so a changed user id gives a new standing without another
    // request.
    select: (ranked) => standingOf(ranked, uid),
  });
  // Both are undefined while loading and also when no team is ranked. A total is therefore at
  // least 1 when present, and the check below cannot leave a bare 0 outside a text. The position
  // can be 0, for a user in no ranked team, and is then shown as 0.
  const { position, total } = teams.data ?? {};
  return (
    <ChallengeProgressCard
      image={pictures.trophy}
      style={[own.card, style]}
      title={
        <SyTrans
          t={t}
          i18nKey="team-position"
          values={{ teamPosition: position ?? '' }}
          components={{ bold: <Text type="tabTextSelected" /> }}
        />
      }
    >
      <Awaited query={teams} />
      {total && (
        <View style={own.total}>
          <Icon name="leaderboard" size={24} color={alt} />
          <Text type="tabText" style={[own.text, { color: alt }]}>
            <SyTrans
              t={t}
              i18nKey="total-teams"
              count={total}
              values={{ teams: total }}
              components={{ bold: <Text type="tabTextSelected" style={{ color: alt }} /> }}
            />
          </Text>
        </View>
      )}
    </ChallengeProgressCard>
  );
}

const own = StyleSheet.create({
  card: { justifyContent: 'center' },
  total: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
