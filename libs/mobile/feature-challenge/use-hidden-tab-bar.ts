import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useTabBarHeight } from '@sylva/ui-kit';
import { useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** Height of the bar's upper line and shadow, which have to leave the screen too. */
const EDGE = 8;

/** Slides the main tab bar out of view, and back. Other tabs keep it. */
export function useHiddenTabBar(
  navigation: BottomTabNavigationProp<Routes, ScreenName.challengeBottomSheet>,
  isHidden: boolean,
) {
  const height = useTabBarHeight();
  const [offset] = useState(() => new Animated.Value(0));

  useLayoutEffect(
    () =>
      navigation.setOptions({
        tabBarStyle: { position: 'absolute', height, transform: [{ translateY: offset }] },
      }),
    [navigation, height, offset],
  );

  useEffect(() => {
    Animated.timing(offset, {
      toValue: isHidden ? height + EDGE : 0,
      duration: isHidden ? 120 : 80,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [offset, height, isHidden]);
}
