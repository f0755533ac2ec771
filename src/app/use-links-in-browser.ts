/*
 * Turns links that arrive while the page is open into navigation actions and dispatches them to
 * the container.
 */
import type { LinkingOptions, NavigationContainerRefWithCurrent } from '@react-navigation/native';
import type { Routes } from '@sylva/navigation';
import { WEB_APP_URL } from '@sylva/platform';
import { useEffect } from 'react';
import { Platform } from 'react-native';

/** Opens the links that reach a running page. On phones the library does so itself. */
export function useLinksInBrowser(
  { subscribe, getStateFromPath, getActionFromState, config }: LinkingOptions<Routes>,
  navigation: NavigationContainerRefWithCurrent<Routes>,
  isReady: boolean,
) {
  useEffect(() => {
    // Nothing is subscribed until the container is ready; the effect runs again when `isReady`
    // changes.
    if (Platform.OS !== 'web' || !isReady) return;
    return subscribe?.((link) => {
      // Only the path is parsed, and a link that gives no state or action is ignored.
      const state = getStateFromPath?.(link.replace(WEB_APP_URL, ''), config);
      const action = state && getActionFromState?.(state, config);
      if (action) navigation.dispatch(action);
    }) as (() => void) | undefined;
  }, [subscribe, getStateFromPath, getActionFromState, config, navigation, isReady]);
}
