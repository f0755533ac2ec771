/*
 * Shows the id of the current user above a column of buttons that jump to screens, sign out or ask
 * for an update. The jumps go through `open`, which replaces the navigation history, except for
 * the streak screen, which is put on top of this one.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { signOut, syncUpdate, userIdState } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { updates } from '@sylva/platform';
import { Button, ScrollView, Text } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';

/** Opens screens that are otherwise reached only after several steps. */
export function DeveloperScreen({ navigation }: NativeStackScreenProps<Routes, ScreenName.developer>) {
  const uid = useAtomValue(userIdState);
  // The history becomes this single route, so the opened screen has nothing to go back to, and
  // this screen is gone from the stack.
  const open = (name: ScreenName, params?: object) => navigation.reset({ routes: [{ name, params }] });
  // The streak screen takes its figures as route parameters, so this button needs no real streak.
  const streak = { company: 'test', amount: 1, numberOfActions: 3, impact: 2 };

  return (
    <ScrollView contentContainerStyle={{ padding: 24 }}>
      <Text type="p" selectable>
        {uid ?? '(no user)'}
      </Text>
      <Button onPress={() => void signOut()}>Sign Out</Button>
      <Button onPress={() => open(ScreenName.createTeam)}>createTeam</Button>
      <Button onPress={() => open(ScreenName.devSignIn)}>Sign In</Button>
      <Button onPress={() => navigation.navigate(ScreenName.challengeStreak, streak)}>challengeStreak</Button>
      <Button onPress={() => open(ScreenName.splash, { testOnly_otaProgress: true })}>Splash Screen</Button>
      <Button onPress={() => open(ScreenName.devPermissions)}>Permissions Screen</Button>
      <Button onPress={() => open(ScreenName.mainBottomTabs)}>Main App</Button>
      <Button onPress={() => open(ScreenName.storybook)}>Storybook</Button>
      <Button onPress={() => void syncUpdate()}>{updates.SERVICE}</Button>
    </ScrollView>
  );
}
