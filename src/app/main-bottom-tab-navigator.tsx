/*
 * Shows the five main tabs and runs the work that should last as long as they are mounted, such as
 * following group changes and invitations. Labels and icons are built on each render from the
 * translations, the theme and the company's group. The group decides how the forest tab looks,
 * which stays without name and icon until the answer is there. The keyboard's height decides
 * whether the bar is shown.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  customerIdState,
  initialBottomTabRouteState,
  mainGroupQuery,
  useGroupChanges,
  useInterruptedReading,
  useLateWelcome,
  useTheme,
} from '@sylva/data-access';
import { ChallengeBottomSheetNavigator } from '@sylva/feature-challenge';
import { CommunityHeader, CommunityTopTabNavigator } from '@sylva/feature-community';
import { ForestBottomSheetNavigator } from '@sylva/feature-forest';
import { HomeScreen } from '@sylva/feature-home';
import { ProfileScreen } from '@sylva/feature-profile';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { maps } from '@sylva/platform';
import { type Group, restoresHabitat } from '@sylva/types';
import { BottomTabLabel, Icon, TabLayout, useBottomTabOptions, useTabBarHeight } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue, useStore } from 'jotai';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useKeyboardHeight } from './above-keyboard';
import { FailureGuard } from './failure-guard';
import { useChallengeEnd } from './use-challenge-end';
import { useInvitations } from './use-invitations';

/**
 * Created once, outside the component. A navigator made during a render would be a new component
 * each time, and all tabs would lose their state.
 */
const Tabs = createBottomTabNavigator<Routes, NavigatorID.mainBottomTabs>();

/** Milliseconds before the map is fetched. Until then the first tab has the network for itself. */
const PAUSE = 2000;

/**
 * Moves an icon down a little. The profile icon is larger and is centred instead.
 */
const LOWER = { marginTop: 4 };

/**
 * Reduces the group to a boolean, so other changes in the group do not redraw the tabs. As a
 * constant function it also need not run again for the same data.
 */
const restores = ({ projectProvider }: Group) => restoresHabitat(projectProvider);

export function MainBottomTabNavigator() {
  useGroupChanges();
  useInvitations();
  useChallengeEnd();
  useInterruptedReading();
  useLateWelcome();
  // Runs once for each mount. If the tabs go away within the pause, for example because the user
  // signs out, the timer is cleared and nothing is fetched.
  useEffect(() => {
    const timer = setTimeout(() => void maps.fetchAhead(), PAUSE);
    return () => clearTimeout(timer);
  }, []);
  const { t } = useTranslation(['home', 'challenge', 'forest', 'community', 'profile']);
  const { colors } = useTheme();
  const height = useTabBarHeight();
  // Hides the bar and also takes away the padding that the scenes keep for it. With only one of
  // the two, a gap would stay above the keyboard or the bar would cover content.
  const isTyping = useKeyboardHeight() > 0;
  const store = useStore();
  // Read once, without subscribing: a navigator uses its initial route only when it mounts, so
  // later values would have no effect.
  const [firstTab] = useState(() => store.get(initialBottomTabRouteState));
  // Nothing until it is known whether the company plants trees or restores habitat.
  const { data: isRestoring } = useQuery({
    ...mainGroupQuery(useAtomValue(customerIdState)),
    select: restores,
  });
  // While the answer is unknown this already holds the title for planting, so the label below has
  // to test for `undefined` itself.
  const forestName = isRestoring ? t('forest:title-rspb') : t('forest:title');
  // The options come back in the order of the labels. Both lists must be changed together, or a
  // tab gets the label of another.
  const [home, forest, challenge, community, profile] = useBottomTabOptions([
    t('home:bottom-tab-label'),
    isRestoring === undefined ? '' : forestName,
    t('challenge:bottom-tab-label'),
    t('community:title'),
    t('profile:bottom-tab-label'),
  ]);

  return (
    <Tabs.Navigator
      id={NavigatorID.mainBottomTabs}
      initialRouteName={firstTab}
      screenLayout={({ route, children }) => (
        <TabLayout route={route}>
          <FailureGuard>{children}</FailureGuard>
        </TabLayout>
      )}
      screenOptions={{
        headerShown: false,
        tabBarLabel: (props) => <BottomTabLabel {...props} />,
        tabBarInactiveTintColor: colors.text.default,
        tabBarActiveTintColor: colors.text_active,
        // The bar lies over all tabs, not just one. Otherwise their height would change when the user switches.
        tabBarStyle: { position: 'absolute', height, display: isTyping ? 'none' : 'flex' },
        sceneStyle: { paddingBottom: isTyping ? 0 : height },
      }}
    >
      <Tabs.Screen
        name={ScreenName.home}
        component={HomeScreen}
        options={{
          ...home,
          // The navigator passes one of the two tint colors from `screenOptions`, depending on
          // whether the tab is in front.
          tabBarIcon: ({ color }) => <Icon name="home" size={29} color={color} style={LOWER} />,
        }}
      />
      <Tabs.Screen
        name={ScreenName.forestBottomSheet}
        component={ForestBottomSheetNavigator}
        options={{
          ...forest,
          tabBarIcon:
            isRestoring === undefined
              ? undefined
              : ({ color }) => (
                  <Icon name={isRestoring ? 'globe' : 'tree'} size={25} color={color} style={LOWER} />
                ),
        }}
      />
      <Tabs.Screen
        name={ScreenName.challengeBottomSheet}
        component={ChallengeBottomSheetNavigator}
        options={{
          ...challenge,
          tabBarIcon: ({ color }) => <Icon name="face-smile-beam" size={25} color={color} style={LOWER} />,
          // Its sheets reach down behind the bar.
          sceneStyle: undefined,
        }}
      />
      <Tabs.Screen
        name={ScreenName.communityTopTabs}
        component={CommunityTopTabNavigator}
        options={{
          ...community,
          headerShown: true,
          // This tab alone turns the header on, against `headerShown: false` above.
          header: () => <CommunityHeader />,
          tabBarIcon: ({ color }) => <Icon name="user-group" size={24} color={color} style={LOWER} />,
        }}
      />
      <Tabs.Screen
        name={ScreenName.profile}
        component={ProfileScreen}
        options={{
          ...profile,
          tabBarIcon: ({ color }) => (
            <Icon name="person-circle-outline" size={34} color={color} style={{ alignSelf: 'center' }} />
          ),
        }}
      />
    </Tabs.Navigator>
  );
}
