import { useRef } from 'react';
import { Platform, Pressable, type PressableProps, StyleSheet, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'onPress' | 'style'> {
  onPress?: () => void;
  style?: ViewStyle;
}

const isField = (target: unknown) =>
  Platform.OS === 'web' && target instanceof Element && target.matches('input, textarea');

/** Holds a page, and hears of the presses beside its controls. */
export function Background({ onPress, style, ...props }: Props) {
  // In a browser presses of fields come by as well, even when the field has moved away meanwhile.
  const wasField = useRef(false);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPointerDown={({ target }) => (wasField.current = isField(target))}
      onPress={() => wasField.current || onPress?.()}
      style={[own.surface, style]}
      {...props}
    />
  );
}

const own = StyleSheet.create({ surface: { flexGrow: 1, cursor: 'auto' } });
