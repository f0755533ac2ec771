/*
 * Takes the app from its splash to its first screen and then logs each change of screen. The user
 * id and the opening link decide whether all screens must be loaded first; `useStart` is told when
 * that is settled, and its result mounts the container. When the container is ready,
 * `showFirstScreen` sets `isReady`, and the splash leaves.
 */
import {
  DefaultTheme,
  NavigationContainer as Container,
  useNavigationContainerRef,
} from '@react-navigation/native';
import { initialLinkState, isInvitation, userIdState, useTheme } from '@sylva/data-access';
import { SplashScreen } from '@sylva/feature-onboarding/entrance';
import { recallEarlierTexts } from '@sylva/i18n';
import type { Routes } from '@sylva/navigation';
import { analytics, hideBootSplash, links } from '@sylva/platform';
import { BehindSheets, SheetsOverScreens, ToastHost } from '@sylva/ui-kit';
import { useAtomValue, useStore } from 'jotai';
import { useRef, useState } from 'react';
import { Platform, StatusBar, StyleSheet } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { isForDevelopers, linkingFor } from './linking';
import { RootStackNavigator } from './root-stack-navigator';
import { StartTrouble } from './start-trouble';
import { useLinksInBrowser } from './use-links-in-browser';
import { useScreens } from './use-screens';
import { useStart } from './use-start';

/** In a browser the page's own splash lies over ours, and fades by itself. */
const LEAVING = Platform.OS === 'web' ? undefined : FadeOut;

/**
 * Replaces the whole set of colors, so each one must be named here. The rest of the theme stays
 * the library's.
 */
function useNavigationTheme() {
  const { colors } = useTheme();
  return {
    ...DefaultTheme,
    colors: {
      primary: colors.text_active,
      background: colors.screen.screenBackground,
      card: colors.card,
      text: colors.text.default,
      border: colors.border,
      notification: colors.notification,
    },
  };
}

/** Starts the app behind its splash, and holds all of its screens. */
export function NavigationContainer() {
  const store = useStore();
  const theme = useNavigationTheme();
  // Made once, so that the container and `useLinksInBrowser` work with the same object for as long
  // as the app runs.
  const [linking] = useState(() => linkingFor(store));
  const [isReady, setReady] = useState(false);
  const link = useAtomValue(initialLinkState);
  // Without a user the screens for signing in are enough, unless the link leads to a page for
  // developers, which is among the screens loaded later.
  const areAllNeeded = useAtomValue(userIdState) !== undefined || isForDevelopers(link);
  const screens = useScreens(areAllNeeded, isReady);
  // Without a user and with an ordinary link this passes true at once, though `screens` is still
  // undefined. With a user it passes true only after they are loaded.
  const isStartDone = useStart(screens !== undefined || !areAllNeeded);
  const navigation = useNavigationContainerRef<Routes>();
  const lastScreen = useRef<string>(undefined);
  useLinksInBrowser(linking, navigation, isReady);

  const showFirstScreen = () => {
    hideBootSplash();
    setReady(true);
    recallEarlierTexts();
    // Noted as already seen, so `logScreen` does not log the first screen.
    lastScreen.current = navigation.getCurrentRoute()?.name;
    // An invitation may still wait for the user to sign in. Any other link has been used by now.
    if (!isInvitation(store.get(initialLinkState) ?? '')) links.forgetOpeningLink();
  };

  const logScreen = async () => {
    const name = navigation.getCurrentRoute()?.name;
    const before = lastScreen.current;
    if (!name || name === before) return;
    // Set before the wait, so that a further change compares with the newest screen. If logging B
    // fails while the user has gone on to C, C stays; if B is still the last one, the earlier name
    // returns.
    lastScreen.current = name;
    // What was not logged is tried again with the next change.
    if (!(await analytics.logScreenView(name)) && lastScreen.current === name) lastScreen.current = before;
  };

  return (
    <>
      <StatusBar barStyle="dark-content" />
      {isStartDone && (
        <Container<Routes>
          ref={navigation}
          theme={theme}
          linking={linking}
          documentTitle={{ enabled: false }}
          onReady={showFirstScreen}
          onStateChange={() => void logScreen()}
        >
          <BehindSheets>
            <RootStackNavigator screens={screens} />
          </BehindSheets>
        </Container>
      )}
      <SheetsOverScreens />
      <ToastHost types={screens?.TOASTS} />
      {!isReady && (
        <Animated.View exiting={LEAVING} style={StyleSheet.absoluteFill}>
          <SplashScreen />
          <StartTrouble />
        </Animated.View>
      )}
    </>
  );
}
