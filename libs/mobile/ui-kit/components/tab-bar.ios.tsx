import { MaterialTopTabBar, type MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { type Route, TabBarItem, type TabBarItemProps } from 'react-native-tab-view';

type Item = TabBarItemProps<Route> & { key: string };

/** iPhones do not know the role "tab", and would not say that a tab can be pressed. */
const asButton = ({ key, ...item }: Item) => (
  <View
    key={key}
    accessible
    role="button"
    aria-label={item.labelText}
    aria-selected={item.navigationState.routes[item.navigationState.index] === item.route}
  >
    <TabBarItem {...item} />
  </View>
);

export const tabBar = (props: MaterialTopTabBarProps) => (
  <MaterialTopTabBar {...props} {...{ renderTabBarItem: asButton }} />
);
