import { accounts, documents } from '@sylva/platform';
import { type Profile, ZuzeProject } from '@sylva/types';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { Landscape } from './landscape';
import { GREEN, style } from './style';
import { TeamCard } from './team-card';

interface Props {
  user: { uid: string; displayName?: string };
}

export function HomeScreen({ user: { uid, displayName } }: Props) {
  const [profile, setProfile] = useState<Profile>();
  useEffect(() => documents.listenToUser<Profile>(uid, setProfile, () => void accounts.signOut()), [uid]);

  const trees = Object.values(ZuzeProject).reduce(
    (sum, project) => sum + (profile?.offset?.[project] ?? 0),
    0,
  );

  return (
    <ScrollView contentContainerStyle={style.screen}>
      <Landscape />
      <View style={style.content}>
        <Text accessibilityRole="header" style={style.title}>
          Hey, {displayName} 🌱
        </Text>
        {profile ? (
          <>
            <View style={[style.card, style.row]}>
              <Figure value={profile.offset?.seedlings ?? 0} label="Seedlings to plant" />
              <Figure value={trees} label="Trees planted" />
            </View>
            <TeamCard of={profile} />
          </>
        ) : (
          <ActivityIndicator accessibilityLabel="Loading" color={GREEN} />
        )}
        <Text accessibilityRole="button" style={style.link} onPress={() => void accounts.signOut()}>
          Sign out
        </Text>
      </View>
    </ScrollView>
  );
}

const Figure = ({ value, label }: { value: number; label: string }) => (
  <View accessible accessibilityLabel={`${label}: ${value}`} style={style.grow}>
    <Text style={style.title}>{value}</Text>
    <Text style={style.text}>{label}</Text>
  </View>
);
