import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { isWayBack } from './sheets/is-way-back';

/** Returns a function that closes the modal route and calls `onDismiss`. The system's way back calls it too. */
export function useClose(onDismiss?: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => onDismiss?.());

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // `onDismiss` runs after the route has gone.
        if (isWayBack(action)) queueMicrotask(tell);
      }),
    [navigation],
  );

  return () => {
    navigation.goBack();
    onDismiss?.();
  };
}
