import { getFocusedRouteNameFromRoute, type NavigationProp } from '@react-navigation/native';
import { type Routes, ScreenName } from '@sylva/navigation';

const TABS = [
  ScreenName.home,
  ScreenName.forestBottomSheet,
  ScreenName.challengeBottomSheet,
  ScreenName.communityTopTabs,
  ScreenName.profile,
] as const;
type Tab = (typeof TABS)[number];

/** The main tab that the user looks at, if nothing lies over it. */
export function tabInFront(navigation: NavigationProp<Routes>): Tab | undefined {
  const { index, routes } = navigation.getState();
  const name = getFocusedRouteNameFromRoute(routes[index]!);
  return TABS.find((tab) => tab === name);
}

/** Begins anew with a main tab: whatever was open or under way is gone. */
export function openTab(navigation: NavigationProp<Routes>, tab: Tab) {
  const index = TABS.indexOf(tab);
  const routes = TABS.slice(0, index + 1).map((name) => ({ name }));
  navigation.reset({ routes: [{ name: ScreenName.mainBottomTabs, state: { index, routes } }] });
}
