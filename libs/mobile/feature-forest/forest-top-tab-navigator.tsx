import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { FAQsScreen, useTopTabScreenOptions } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { MyForestScreen } from './my-forest/my-forest-screen';
import { ProjectsScreen } from './projects/projects-screen';
import { useProvider } from './use-provider';

const Tabs = createMaterialTopTabNavigator<Routes, NavigatorID.forestTopTabs>();

/** What the first sheet over the map holds. */
export function ForestTopTabNavigator() {
  const { t } = useTranslation('forest');
  const { entry, isRestoring } = useProvider();
  const { width } = useWindowDimensions();
  const mine = isRestoring ? t('my-restoration.title') : t('my-forest.title');
  return (
    <Tabs.Navigator
      id={NavigatorID.forestTopTabs}
      screenOptions={useTopTabScreenOptions()}
      initialLayout={{ width }}
    >
      <Tabs.Screen
        name={ScreenName.projects}
        component={ProjectsScreen}
        options={{ title: t('projects.title') }}
      />
      <Tabs.Screen
        name={ScreenName.myForest}
        component={MyForestScreen}
        options={{ title: entry ? mine : '' }}
      />
      <Tabs.Screen name={ScreenName.faqs} component={FAQsScreen} options={{ title: t('faqs.title') }} />
    </Tabs.Navigator>
  );
}
