import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The height of the main tab bar, which lies over the tab. */
export const useTabBarHeight = () => 48 + useSafeAreaInsets().bottom;

/** Its upper line and its shadow. */
const EDGE = 8;

/** Slides the main tab bar out of view, and back. Other tabs keep it. */
export function useTabBar(
  navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>,
  isHidden: boolean,
) {
  const height = useTabBarHeight();
  const [offset] = useState(() => new Animated.Value(0));

  useLayoutEffect(
    () =>
      navigation.setOptions({
        tabBarStyle: { position: 'absolute', transform: [{ translateY: offset }] },
      }),
    [navigation, offset],
  );

  useEffect(() => {
    Animated.timing(offset, {
      toValue: isHidden ? height + EDGE : 0,
      duration: isHidden ? 120 : 80,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [offset, height, isHidden]);
}
