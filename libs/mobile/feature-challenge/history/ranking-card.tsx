/*
 * Draws one place in a ranking: a picture, a line with the name and a line with the seedlings. The
 * name, rank and seedlings come from the props, and only the picture is loaded here, by the id.
 * `isTeam` decides which of the two queries gets that id and which texts are used.
 */
import { groupQuery, publicProfileQuery, useTheme } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import { Avatar, SyTrans, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

const PICTURE = 48;
/**
 * Ranks 1 to 3 have a text of their own, `rank-1` to `rank-3`. A higher limit needs further texts
 * in the translations.
 */
const PRAISED = 3;

interface Props {
  /** The id of the user or, if `isTeam`, of the group. */
  id: string;
  /**
   * Can be empty for a team.
   */
  name: string;
  /** 1 for the best. */
  rank: number;
  /** For a team, the average per member. */
  seedlingsEarned?: number;
  /**
   * Whether this is the user or one of the user's own groups. It changes the text about the
   * seedlings.
   */
  isSelf?: boolean;
  isTeam?: boolean;
}

/** A user or team that did well in a challenge. */
export function RankingCard({ id, name, rank, seedlingsEarned = 0, isSelf = false, isTeam = false }: Props) {
  const { t } = useTranslation('challenge');
  const { writeFigure } = useWriting();
  const { colors } = useTheme();
  // Hooks must run on every render, so both queries are always called, and the one that does not
  // apply gets undefined for an id.
  const user = useQuery(publicProfileQuery(isTeam ? undefined : id));
  const team = useQuery(groupQuery(isTeam ? id : undefined));
  const picture = isTeam ? team.data?.image : user.data?.profilePicture;
  // The avatar waits for both queries. One that counted as loading for want of an id would keep it
  // hidden for good.
  const isLoading = user.isLoading || team.isLoading;
  // One of four keys: for the user's own team it is `team-rank-self`, for another user
  // `user-rank-other`.
  const earned = `${isTeam ? 'team' : 'user'}-rank-${isSelf ? 'self' : 'other'}`;
  // Passed to the translated text by name, so that each language can put the highlighted place
  // where it belongs.
  const position = <Text type="tabTextSelected" style={{ color: colors.text.heading2 }} />;
  // The view around the avatar has a fixed size, so the texts do not move when the picture
  // appears.
  return (
    <View style={[own.card, { backgroundColor: colors.card, borderColor: colors.kpiCardBorder }]}>
      <View style={own.picture}>{!isLoading && <Avatar name={id} picture={picture} size={PICTURE} />}</View>
      <View style={own.texts}>
        <Text type="tabText">
          {rank > PRAISED ? (
            name
          ) : (
            <SyTrans
              t={t}
              i18nKey={`challenge-screen.history-overview.rank-${rank}`}
              values={{ name }}
              components={{ position }}
            />
          )}
        </Text>
        <Text type="tabText">
          <SyTrans
            t={t}
            i18nKey={`challenge-screen.history-overview.${earned}`}
            values={{ seedlings: writeFigure(seedlingsEarned) }}
          />
        </Text>
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 74,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
  },
  picture: { width: PICTURE, height: PICTURE },
  // Without `minWidth`, a long word would not break.
  texts: { flex: 1, minWidth: 0, gap: 4 },
});
