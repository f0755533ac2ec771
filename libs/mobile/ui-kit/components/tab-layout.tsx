import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '../atoms/out-of-reach';
import { tabBar } from './tab-bar';

interface Props {
  route: { key: string };
  children: ReactNode;
}

/**
 * Keeps the keyboard focus out of the closed tabs. They are still drawn, and a browser would scroll to what has the
 * focus.
 */
export function TabLayout({ route, children }: Props) {
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return (
    <View {...outOfReach(!isOpen)} style={own.page}>
      {children}
    </View>
  );
}

/** What all navigators of tabs at the top have in common. */
export const topTabs = {
  tabBar,
  screenLayout: (props: Props) => <TabLayout {...props} />,
  // A browser would scroll sideways to an element that gets the focus, and stop between two pages. Phones do not know
  // the value "clip".
  style: Platform.select({ web: { overflow: 'clip' } as unknown as ViewStyle }),
  // In a browser, dismissing the keyboard would take the focus from the field of a screen that opens over the tabs.
  keyboardDismissMode: Platform.select({ web: 'none', default: 'auto' } as const),
};

const own = StyleSheet.create({ page: { flex: 1 } });
