import type { NavigationProp } from '@react-navigation/native';
import { type Routes, ScreenName } from '@sylva/navigation';

/** Opens a main tab and closes all other screens. */
export const openTab = (navigation: NavigationProp<Routes>, tab: ScreenName) =>
  navigation.reset({ routes: [{ name: ScreenName.mainBottomTabs, state: { routes: [{ name: tab }] } }] });
