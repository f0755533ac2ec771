import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type Routes, ScreenName } from '@sylva/navigation';

/** Closes all that is open over the main tabs, and shows the user's team or the list of teams. */
export const openTeamTab = ({ popTo }: Pick<NativeStackNavigationProp<Routes>, 'popTo'>) =>
  popTo(ScreenName.mainBottomTabs, {
    screen: ScreenName.communityTopTabs,
    params: { screen: ScreenName.team },
  });
