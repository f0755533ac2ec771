import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type Routes, ScreenName } from '@sylva/navigation';

/** Has the main tabs show the user's team or the list of teams. The library follows each such object once. */
export const toTeamTab = () => ({
  screen: ScreenName.communityTopTabs,
  params: { screen: ScreenName.team },
});

/** Closes all that is open over the main tabs, and leads there. */
export const openTeamTab = ({ popTo }: Pick<NativeStackNavigationProp<Routes>, 'popTo'>) =>
  popTo(ScreenName.mainBottomTabs, toTeamTab());
