import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** The longest time between the two presses of a double tap, in milliseconds. */
const SECOND_PRESS = 400;

/**
 * Blocks presses on a view that has just appeared: the second press of a double tap was meant for the view before it.
 * Has to be the last child, so that it lies on top.
 */
export function PressShield() {
  const [isNew, setNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setNew(false), SECOND_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return (
    isNew && (
      <View collapsable={false} onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />
    )
  );
}
