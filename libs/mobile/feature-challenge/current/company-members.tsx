/*
 * Shows the pictures of up to three company members in an overlapping row, followed by a link that
 * counts the rest and opens the member leaderboard. The parent needs only the company's list of
 * user ids. Each picture then loads its own public profile, so one slow profile does not hold up
 * the others.
 */
import { useNavigation } from '@react-navigation/native';
import { publicProfileQuery, useMyCompany, useTheme } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { Avatar, color, Tappable, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

const SHOWN = 3;
const SIZE = 36;
/**
 * Width of the border around a picture. The styles take it off the margins again, so the border
 * does not change the spacing.
 */
const GAP = 2;

/** The first members of the user's company, and a link to the list of all members. */
export function CompanyMembers() {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  const { alt } = useTheme().colors.text;
  const { data: company } = useMyCompany();
  if (!company) return null;

  const { id: groupId, members } = company;
  // With 5 members this is 2 and the link appears. With 3 or fewer it is zero or negative and the
  // link is left out.
  const others = members.length - SHOWN;
  return (
    <View style={own.row}>
      {members.slice(0, SHOWN).map((uid) => (
        <Member key={uid} uid={uid} />
      ))}
      {others > 0 && (
        <Tappable
          role="link"
          reach={13}
          style={own.others}
          onPress={() =>
            navigation.navigate(ScreenName.memberLeaderboard, {
              groupId,
              headerTitle: t('challenge-screen.members-screen'),
            })
          }
        >
          <Text type="tabText" variant="underline" style={{ color: alt }}>
            {t('challenge-screen.team-number-text', { remainingMembers: String(others), count: others })}
          </Text>
        </Tappable>
      )}
    </View>
  );
}

function Member({ uid }: { uid: string }) {
  const { data: profile } = useQuery(publicProfileQuery(uid));
  return (
    <View style={own.member}>
      <Avatar name={profile?.id ?? ''} picture={profile?.profilePicture} size={SIZE} />
    </View>
  );
}

/**
 * A picture of 36 with its border is 40 wide. The margins of -14 and -2 leave a step of 24, so
 * neighbours overlap by 12. The row's left padding of 12 makes up for the first picture's shift.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: SIZE, paddingLeft: 12 },
  // The pictures overlap. A border separates each one from the one below it.
  member: {
    margin: -GAP,
    marginLeft: -12 - GAP,
    borderWidth: GAP,
    borderRadius: SIZE / 2 + GAP,
    borderColor: color.card,
  },
  others: { marginLeft: 12 + GAP },
});
