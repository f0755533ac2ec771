import type { NavigationProp } from '@react-navigation/native';
import { type Routes, ScreenName } from '@sylva/navigation';

/** Begins anew with a main tab: whatever was open or under way is gone. */
export const openTab = (navigation: NavigationProp<Routes>, tab: ScreenName) =>
  navigation.reset({ routes: [{ name: ScreenName.mainBottomTabs, state: { routes: [{ name: tab }] } }] });
