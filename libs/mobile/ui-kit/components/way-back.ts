import { BackHandler } from 'react-native';

/** Lets the system's back close something that covers the screen. */
export function listenToWayBack(close: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
}
