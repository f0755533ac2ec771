/*
 * Greets the user and shows the balance and the team once the profile is there. Each part reads
 * its own values from the shared atoms, so nothing is handed down except the two figures.
 */
import {
  availableSeedlingsState,
  displayNameState,
  plantedTreesState,
  profileState,
  signOut,
} from '@sylva/data-access';
import { useAtomValue } from 'jotai';
import { ActivityIndicator, ScrollView, Text, View } from 'react-native';
import { Landscape } from './landscape';
import { GREEN, style } from './style';
import { TeamCard } from './team-card';

export function HomeScreen() {
  const profile = useAtomValue(profileState);

  // Balance and TeamCard mount only with a profile; until then a spinner takes their place.
  // Signing out is outside that condition, so it also works while the profile is missing.
  return (
    <ScrollView contentContainerStyle={style.screen}>
      <Landscape />
      <View style={style.content}>
        <Text accessibilityRole="header" style={style.title}>
          Hey, {useAtomValue(displayNameState)} 🌱
        </Text>
        {profile ? (
          <>
            <Balance />
            <TeamCard />
          </>
        ) : (
          <ActivityIndicator accessibilityLabel="Loading" color={GREEN} />
        )}
        <Text accessibilityRole="button" style={style.link} onPress={() => void signOut()}>
          Sign out
        </Text>
      </View>
    </ScrollView>
  );
}

/**
 * Both hooks run on every render in the same order, so they may stand inside the JSX.
 */
const Balance = () => (
  <View style={[style.card, style.row]}>
    <Figure value={useAtomValue(availableSeedlingsState)} label="Seedlings to plant" />
    <Figure value={useAtomValue(plantedTreesState)} label="Trees planted" />
  </View>
);

/**
 * Screen readers take the pair as one element: the value 3 with the label "Trees planted" is read
 * as "Trees planted: 3".
 */
const Figure = ({ value, label }: { value: number; label: string }) => (
  <View accessible accessibilityLabel={`${label}: ${value}`} style={style.grow}>
    <Text style={style.title}>{value}</Text>
    <Text style={style.text}>{label}</Text>
  </View>
);
