import { getFocusedRouteNameFromRoute, type NavigationProp } from '@react-navigation/native';
import { type Routes, ScreenName } from '@sylva/navigation';

/** The main tab that the user looks at, if nothing lies over it. */
export function tabInFront(navigation: NavigationProp<Routes>) {
  const { index, routes } = navigation.getState();
  return getFocusedRouteNameFromRoute(routes[index]!) as ScreenName | undefined;
}

/** Begins anew with a main tab: whatever was open or under way is gone. */
export const openTab = (navigation: NavigationProp<Routes>, tab: ScreenName) =>
  navigation.reset({ routes: [{ name: ScreenName.mainBottomTabs, state: { routes: [{ name: tab }] } }] });
