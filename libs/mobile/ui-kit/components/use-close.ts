import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isWayBack } from './sheets/is-way-back';

/** Closes the modal route that calls it, and tells so. The system's way back counts as well. */
export function useClose(onDismiss?: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => onDismiss?.());

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // Whoever is told finds the route gone.
        if (isWayBack(action)) queueMicrotask(tell);
      }),
    [navigation],
  );

  return () => {
    navigation.goBack();
    onDismiss?.();
  };
}
