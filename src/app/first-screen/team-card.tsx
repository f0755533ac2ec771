/*
 * Shows the user's team with its first members and keeps both up to date by polling. The team is
 * fetched first, since its id is needed to ask for the members.
 */
import { customerIdState, membersQuery, myTeamQuery, userIdState } from '@sylva/data-access';
import type { Group } from '@sylva/types';
import { generateRandomName } from '@sylva/util';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { Image, Text, View } from 'react-native';
import { style } from './style';

/**
 * The pause between two fetches, in milliseconds.
 */
const OFTEN = 5000;
/**
 * Limits the rows and not what is fetched: of 7 members, the first 6 show, in the order of the
 * query.
 */
const MOST_SHOWN = 6;

export function TeamCard() {
  const uid = useAtomValue(userIdState);
  const customer = useAtomValue(customerIdState);
  // A failed fetch keeps the data of the last good one, so the notice can stand above a card that
  // is still filled. Polling goes on after an error, and the next success removes the notice.
  const team = useQuery({ ...myTeamQuery(uid, customer), refetchInterval: OFTEN });

  return (
    <>
      {team.isError && (
        <View role="alert" style={style.notice}>
          <Text style={style.warning}>There is no connection to sylva. It comes back by itself.</Text>
        </View>
      )}
      {team.data && <Members of={team.data} />}
    </>
  );
}

/**
 * A component of its own, so that its query starts only once there is a team. Until the members
 * arrive, the empty default leaves just the team's name.
 */
function Members({ of: { id, name } }: { of: Group }) {
  const { data: members = [] } = useQuery({ ...membersQuery(id), refetchInterval: OFTEN });
  return (
    <View style={style.card}>
      <Text accessibilityRole="header" style={style.heading}>
        {name}
      </Text>
      {members.slice(0, MOST_SHOWN).map(({ member }) => (
        <View key={member.id} style={style.row}>
          <Image
            accessibilityIgnoresInvertColors
            source={{ uri: member.profilePicture }}
            style={style.face}
          />
          <Text style={[style.text, style.grow]}>{member.displayName ?? generateRandomName(member.id)}</Text>
          <Text style={style.text}>{member.seedlingsEarned} 🌱</Text>
        </View>
      ))}
    </View>
  );
}
