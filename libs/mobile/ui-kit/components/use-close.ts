import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Closes the modal route that calls it, and tells so. The system's way back counts as well: of all that
 * removes a route, only that comes from outside of it.
 */
export function useClose(onDismiss?: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => onDismiss?.());

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // Whoever is told finds the route gone.
        if (!action.source) queueMicrotask(tell);
      }),
    [navigation],
  );

  return () => {
    navigation.goBack();
    onDismiss?.();
  };
}
