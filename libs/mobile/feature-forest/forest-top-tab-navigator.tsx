import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useNavigationState } from '@react-navigation/native';
import { mapFocusState } from '@sylva/data-access';
import { NavigatorID, type Routes, ScreenName } from '@sylva/navigation';
import { FAQsScreen, topTabs, useTopTabScreenOptions } from '@sylva/ui-kit';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { MyForestScreen } from './my-forest/my-forest-screen';
import { ProjectsScreen } from './projects/projects-screen';
import { useProvider } from './use-provider';

const Tabs = createMaterialTopTabNavigator<Routes, NavigatorID.forestTopTabs>();

/** Shows the whole map again when the sheets above the top tabs have closed. */
function useMapReset() {
  const lookAt = useSetAtom(mapFocusState);
  const isCovered = useNavigationState(({ index }) => index > 1);
  useEffect(() => (isCovered ? () => lookAt(null) : undefined), [isCovered, lookAt]);
}

/** The tabs in the first sheet over the map. */
export function ForestTopTabNavigator() {
  useMapReset();
  const { t } = useTranslation('forest');
  const { entry, isRestoring } = useProvider();
  const { width } = useWindowDimensions();
  const mine = isRestoring ? t('my-restoration.title') : t('my-forest.title');
  const tabs = [
    { name: ScreenName.projects, component: ProjectsScreen, title: t('projects.title') },
    { name: ScreenName.myForest, component: MyForestScreen, title: entry ? mine : '' },
    { name: ScreenName.faqs, component: FAQsScreen, title: t('faqs.title') },
  ];
  return (
    <Tabs.Navigator
      {...topTabs}
      id={NavigatorID.forestTopTabs}
      screenOptions={{ ...useTopTabScreenOptions(tabs), lazy: true }}
      initialLayout={{ width }}
      // Otherwise Android's back button would lead from the other tabs to the first.
      backBehavior="none"
    >
      {tabs.map(({ title, ...tab }) => (
        <Tabs.Screen key={tab.name} {...tab} options={{ title }} />
      ))}
    </Tabs.Navigator>
  );
}
