import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** As long as the second press of two may come after the first. */
const SECOND_PRESS = 400;

/** Covers what has just come, last in its box: a press in haste was meant for what stood there before. */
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
