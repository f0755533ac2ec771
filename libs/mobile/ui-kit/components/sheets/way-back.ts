import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { BackHandler } from 'react-native';

/** Lets the system's back close something that covers a screen, which stays. */
export function listenToWayBack(close: () => void, _screen?: NavigationProp<ParamListBase>): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
}
