import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { isWayBack } from './sheets/is-way-back';

/** Keeps a screen that is left by its own buttons alone. */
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
