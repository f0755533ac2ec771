import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { createBottomSheetNavigator, sheetOptions, useTopTabScreenOptions } from '@sylva/ui-kit';
import {
  ChallengeCurrentActionsScreen,
  ChallengeDeepDiveScreen,
  ChallengeHistoryScreen,
  ChallengeScreen,
} from './placeholders';

const Tabs = createMaterialTopTabNavigator<Routes, NavigatorID.challengeTopTabs>();
const Stack = createNativeStackNavigator<Routes, NavigatorID.challengeStack>();
const Sheets = createBottomSheetNavigator<Routes, NavigatorID.challengeBottomSheet>();

const ChallengeTopTabNavigator = () => (
  <Tabs.Navigator id={NavigatorID.challengeTopTabs} screenOptions={useTopTabScreenOptions()}>
    <Tabs.Screen name={ScreenName.challenge} component={ChallengeScreen} options={{ title: 'Challenge' }} />
    <Tabs.Screen
      name={ScreenName.currentActions}
      component={ChallengeCurrentActionsScreen}
      options={{ title: 'Actions' }}
    />
    <Tabs.Screen
      name={ScreenName.deepDive}
      component={ChallengeDeepDiveScreen}
      options={{ title: 'Deep Dive' }}
    />
    <Tabs.Screen
      name={ScreenName.history}
      component={ChallengeHistoryScreen}
      options={{ title: 'History' }}
    />
  </Tabs.Navigator>
);

const ChallengeStackNavigator = () => (
  <Stack.Navigator id={NavigatorID.challengeStack} screenOptions={{ headerShown: false }}>
    <Stack.Screen name={ScreenName.challengeTopTabs} component={ChallengeTopTabNavigator} />
  </Stack.Navigator>
);

export const ChallengeBottomSheetNavigator = () => (
  <Sheets.Navigator id={NavigatorID.challengeBottomSheet} screenOptions={sheetOptions}>
    <Sheets.Screen name={ScreenName.challengeStack} component={ChallengeStackNavigator} />
  </Sheets.Navigator>
);
