import { documents } from '@sylva/platform';
import type { Group, Profile, PublicProfile } from '@sylva/types';
import { generateRandomName } from '@sylva/util';
import { useQuery } from '@tanstack/react-query';
import { Image, Text, View } from 'react-native';
import { style } from './style';

const OFTEN = 5000;
const MOST_SHOWN = 6;

async function getTeam({ id = '', customer }: Profile) {
  const [team] = await documents.readAll<Group>(['groups'], {
    where: [
      ['members', 'array-contains', id],
      ['customer', '==', customer],
      ['type', '==', 'team'],
    ],
  });
  if (!team) return null;
  const members = await documents.readAll<PublicProfile>(['groups', team.id, 'publicProfiles'], {
    order: { by: 'seedlingsEarned', direction: 'desc' },
    limit: MOST_SHOWN,
  });
  return { name: team.data.name, members };
}

export function TeamCard({ of: profile }: { of: Profile }) {
  const team = useQuery({
    queryKey: ['team', profile.id],
    queryFn: () => getTeam(profile),
    refetchInterval: OFTEN,
  });

  return (
    <>
      {team.isError && (
        <View role="alert" style={style.notice}>
          <Text style={style.warning}>There is no connection to sylva. It comes back by itself.</Text>
        </View>
      )}
      {team.data && (
        <View style={style.card}>
          <Text accessibilityRole="header" style={style.heading}>
            {team.data.name}
          </Text>
          {team.data.members.map(({ id, data }) => (
            <View key={id} style={style.row}>
              <Image
                accessibilityIgnoresInvertColors
                source={{ uri: data.profilePicture }}
                style={style.face}
              />
              <Text style={[style.text, style.grow]}>{data.displayName ?? generateRandomName(id)}</Text>
              <Text style={style.text}>{data.seedlingsEarned} 🌱</Text>
            </View>
          ))}
        </View>
      )}
    </>
  );
}
