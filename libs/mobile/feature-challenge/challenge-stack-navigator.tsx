import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  customerIdState,
  pastChallengesNewQuery,
  pastChallengesQuery,
  upcomingChallengeQuery,
  useMyTeam,
  userIdState,
} from '@sylva/data-access';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { color, topTabs, useTopTabScreenOptions } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ChallengeCurrentActionsScreen } from './current/challenge-current-actions-screen';
import { ChallengeDeepDiveScreen } from './current/challenge-deep-dive-screen';
import { ChallengeScreen } from './current/challenge-screen';
import { ChallengeHistoryScreen } from './history/challenge-history-screen';

const Stack = createNativeStackNavigator<Routes, NavigatorID.challengeStack>();
const Tabs = createMaterialTopTabNavigator<Routes, NavigatorID.challengeTopTabs>();

/** The top tabs of the challenge tab. Those without content are left out. */
function ChallengeTopTabNavigator() {
  const { t } = useTranslation();
  const uid = useAtomValue(userIdState);
  const team = useMyTeam();
  const next = useQuery(upcomingChallengeQuery(useAtomValue(customerIdState)));
  const past = useQuery(pastChallengesQuery(uid));
  const pastNew = useQuery(pastChallengesNewQuery(uid));

  const isRunning = team.data?.challengeActive;
  const hasPast = [past, pastNew].some(({ data }) => data?.length);
  const tabs = [
    { name: ScreenName.challenge, component: ChallengeScreen, title: t('challenge.tab-label-challenge') },
    isRunning && {
      name: ScreenName.currentActions,
      component: ChallengeCurrentActionsScreen,
      title: t('challenge.tab-label-current-actions'),
    },
    (isRunning || next.data) && {
      name: ScreenName.deepDive,
      component: ChallengeDeepDiveScreen,
      title: t('challenge.tab-label-deep-dive'),
    },
    hasPast && {
      name: ScreenName.history,
      component: ChallengeHistoryScreen,
      title: t('challenge.tab-label-history'),
    },
  ].filter((tab) => !!tab);
  const screenOptions = useTopTabScreenOptions(tabs);

  // A link may open any of these tabs, so the navigator waits until it is clear which of them exist.
  const [isDrawn, setDrawn] = useState(false);
  const isDecided = [team, next, past, pastNew].every(({ isLoading }) => !isLoading);
  if (isDecided && !isDrawn) setDrawn(true);
  if (!isDrawn) return <ActivityIndicator style={own.wait} />;

  return (
    <Tabs.Navigator
      {...topTabs}
      id={NavigatorID.challengeTopTabs}
      screenOptions={{ ...screenOptions, lazy: true }}
    >
      {tabs.map(({ title, ...tab }) => (
        <Tabs.Screen key={tab.name} {...tab} options={{ title }} />
      ))}
    </Tabs.Navigator>
  );
}

/** What lies under the sheets of the challenge tab. */
export const ChallengeStackNavigator = () => (
  <Stack.Navigator
    id={NavigatorID.challengeStack}
    screenOptions={{ header: () => <SafeAreaView edges={['top']} style={own.strip} /> }}
  >
    <Stack.Screen name={ScreenName.challengeTopTabs} component={ChallengeTopTabNavigator} />
  </Stack.Navigator>
);

const own = StyleSheet.create({
  strip: { backgroundColor: color.screenBackground_light },
  wait: { flex: 1 },
});
