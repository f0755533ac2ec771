import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { isWayBack } from './sheets/is-way-back';

/** Keeps the system's way back from closing a screen. Only the screen's own buttons can. */
export function useStay() {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (isWayBack(event.data.action)) event.preventDefault();
      }),
    [navigation],
  );
}
