import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useMySite, useMyTeam } from '@sylva/data-access';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { topTabs, useTopTabScreenOptions } from '@sylva/ui-kit';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, useWindowDimensions } from 'react-native';
import { CompanyScreen } from './groups/company-screen';
import { SiteScreen } from './groups/site-screen';
import { TeamScreen } from './groups/team-screen';

const Tabs = createMaterialTopTabNavigator<Routes, NavigatorID.communityTopTabs>();

/** Opens the company's tab when the site's tab is asked for but does not exist. */
const withoutSite: ComponentProps<typeof Tabs.Navigator>['UNSTABLE_router'] = ({ getStateForAction }) => ({
  getStateForAction: (state, action, options) => {
    const { name } = (action.payload ?? {}) as { name?: string };
    const isMissing = name === ScreenName.site && !state.routeNames.includes(name);
    return getStateForAction(
      state,
      isMissing ? { ...action, payload: { name: ScreenName.company } } : action,
      options,
    );
  },
});

/** The groups that the user belongs to. */
export function CommunityTopTabNavigator() {
  const { t } = useTranslation('community');
  const { data: site, isLoading } = useMySite();
  // Fetches the team early, so that its tab can show it at once.
  useMyTeam();
  const { width } = useWindowDimensions();
  const tabs = [
    { name: ScreenName.company, component: CompanyScreen, title: t('company.title') },
    !!site?.teams?.length && { name: ScreenName.site, component: SiteScreen, title: t('site.title') },
    { name: ScreenName.team, component: TeamScreen, title: t('team.title') },
  ].filter((tab) => !!tab);
  const screenOptions = useTopTabScreenOptions(tabs);

  // Wait for the site: a link may open its tab, and no tab may appear later between the others.
  const [isDrawn, setDrawn] = useState(false);
  if (!isLoading && !isDrawn) setDrawn(true);
  if (!isDrawn) return <ActivityIndicator style={own.wait} />;

  return (
    <Tabs.Navigator
      {...topTabs}
      id={NavigatorID.communityTopTabs}
      screenOptions={{ ...screenOptions, lazy: true }}
      initialLayout={{ width }}
      UNSTABLE_router={withoutSite}
    >
      {tabs.map(({ title, ...tab }) => (
        <Tabs.Screen key={tab.name} {...tab} options={{ title }} />
      ))}
    </Tabs.Navigator>
  );
}

const own = StyleSheet.create({ wait: { flex: 1 } });
