import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { BackHandler } from 'react-native';

/** Makes the system's way back close a sheet, and not the screen below it. Returns a function that ends this. */
export function listenToWayBack(close: () => void, _screen?: NavigationProp<ParamListBase>): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    close();
    return true;
  });
  return () => subscription.remove();
}
