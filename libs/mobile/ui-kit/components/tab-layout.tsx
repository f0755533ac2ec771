import { useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '../atoms/out-of-reach';

interface Props {
  route: { key: string };
  children: ReactNode;
}

/**
 * Keeps keys from what other tabs hold. It is still drawn, and a browser would pull it into sight from beside or below
 * the open one.
 */
export function TabLayout({ route, children }: Props) {
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return (
    <View {...outOfReach(!isOpen)} style={own.page}>
      {children}
    </View>
  );
}

const own = StyleSheet.create({ page: { flex: 1 } });
