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
  const [hasLeft, setHasLeft] = useState(false);
  // Keys and screen readers would still reach a bar below the screen, and a browser would scroll down to it.
  const display = isHidden && hasLeft ? 'none' : 'flex';

  useLayoutEffect(
    () =>
      navigation.setOptions({
        tabBarStyle: { position: 'absolute', height, display, transform: [{ translateY: offset }] },
      }),
    [navigation, height, display, offset],
  );

  useEffect(() => {
    Animated.timing(offset, {
      toValue: isHidden ? height + EDGE : 0,
      duration: isHidden ? 120 : 80,
      useNativeDriver: Platform.OS !== 'web',
    }).start(({ finished }) => setHasLeft(isHidden && finished));
  }, [offset, height, isHidden]);
}
