/*
 * Adds a group of screens for developers to the stack, among them a menu that leads to these and
 * other screens. `screensForDevelopers` has to be called as a function, not rendered as a
 * component, because a navigator accepts only screens, groups and fragments as its children. The
 * state serves as navigation key: when it changes, open screens of this group are removed or
 * reset, so none outlives the state it was opened in.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type AppState, signOut, syncUpdate, userIdState } from '@sylva/data-access';
import { PermissionsScreen, SplashScreen } from '@sylva/feature-onboarding';
import { type Routes, ScreenName } from '@sylva/navigation';
import { updates } from '@sylva/platform';
import { Button, ScrollView, Text } from '@sylva/ui-kit';
import { StorybookScreen } from '@sylva/ui-kit/storybook';
import { useAtomValue } from 'jotai';
import { Stack } from './stack';

/** Builds for production leave out this module, and with it all that nothing else imports. */
export const screensForDevelopers = (state: AppState) => (
  <Stack.Group navigationKey={state}>
    <Stack.Screen name={ScreenName.devPermissions} component={PermissionsScreen} />
    <Stack.Screen name={ScreenName.storybook} component={StorybookScreen} />
    <Stack.Screen name={ScreenName.splash} component={SplashScreen} />
    <Stack.Screen
      name={ScreenName.developer}
      component={DeveloperScreen}
      options={{ presentation: 'modal' }}
    />
  </Stack.Group>
);

/** Opens screens that are otherwise reached only after several steps. */
function DeveloperScreen({ navigation }: NativeStackScreenProps<Routes, ScreenName.developer>) {
  // Null or undefined when nobody is signed in; the page then says "(no user)".
  const uid = useAtomValue(userIdState);
  // Replaces the whole history with one route, so a screen opens as if the app had started there.
  // The menu itself is dropped, and going back does not return to it.
  const open = (name: ScreenName, params?: object) => navigation.reset({ routes: [{ name, params }] });
  // Passed as route parameters with `navigate`, not `open`, so the menu stays below the streak
  // screen and going back leads to it.
  const streak = { company: 'test', amount: 1, numberOfActions: 3, impact: 2 };

  // createTeam, devSignIn, challengeStreak and mainBottomTabs are not part of the group above, so
  // the navigator must register them too for their buttons to work. `void` marks the promises that
  // nobody waits for.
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
