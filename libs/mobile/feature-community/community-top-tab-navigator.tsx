import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { topTabs, useTopTabScreenOptions } from '@sylva/ui-kit';
import { CompanyScreen } from './groups/company-screen';
import { SiteScreen } from './groups/site-screen';
import { TeamScreen } from './groups/team-screen';

const Tabs = createMaterialTopTabNavigator<Routes, NavigatorID.communityTopTabs>();

export const CommunityTopTabNavigator = () => (
  <Tabs.Navigator {...topTabs} id={NavigatorID.communityTopTabs} screenOptions={useTopTabScreenOptions()}>
    <Tabs.Screen name={ScreenName.company} component={CompanyScreen} options={{ title: 'Company' }} />
    <Tabs.Screen name={ScreenName.site} component={SiteScreen} options={{ title: 'Site' }} />
    <Tabs.Screen name={ScreenName.team} component={TeamScreen} options={{ title: 'Team' }} />
  </Tabs.Navigator>
);
