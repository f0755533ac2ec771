import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** On a phone, and in a browser. */
const WAYS_BACK = ['GO_BACK', 'RESET'];

/**
 * Closes the modal route that calls it, and tells so. The system's way back counts as well; unlike the
 * route's own buttons it comes from outside.
 */
export function useClose(onDismiss?: () => void) {
  const navigation = useNavigation();
  const tell = useEffectEvent(() => onDismiss?.());

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        // Whoever is told finds the route gone.
        if (!action.source && WAYS_BACK.includes(action.type)) queueMicrotask(tell);
      }),
    [navigation],
  );

  return () => {
    navigation.goBack();
    onDismiss?.();
  };
}
