import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type Routes, ScreenName } from '@sylva/navigation';

/** Parameters that make the main tabs open the team tab. The library follows each object once, so make a new one. */
export const toTeamTab = () => ({
  screen: ScreenName.communityTopTabs,
  params: { screen: ScreenName.team },
});

/** Closes all screens over the main tabs, and opens the team tab. */
export const openTeamTab = ({ popTo }: Pick<NativeStackNavigationProp<Routes>, 'popTo'>) =>
  popTo(ScreenName.mainBottomTabs, toTeamTab());
