import { addEventListener } from 'expo-linking';

/**
 * Tells each link that reaches this page. The library reports every `message` event as one. It is one only if it comes
 * from this very window, and with a new address that the app's own navigation has not set.
 */
export function onLink(listener: (link: string) => void) {
  let last = globalThis.location?.href;
  return addEventListener('url', ({ url, nativeEvent: message }) => {
    if (message?.source !== window || url === last || window.history.state?.id) return;
    last = url;
    listener(url);
  });
}
