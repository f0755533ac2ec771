import { readingWidth } from '@sylva/ui-kit/tokens';
import { type ReactNode, useRef } from 'react';
import { Platform, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  onPress?: () => void;
  children: ReactNode;
  style?: ViewStyle;
}

const isField = (target: unknown) =>
  Platform.OS === 'web' && target instanceof Element && target.matches('input, textarea');

/** Holds a page that scrolls, and hears of the presses beside its controls, to the edges of the screen. */
export function Background({ onPress, style, children }: Props) {
  // In a browser presses of fields come by as well, even when the field has moved away meanwhile.
  const wasField = useRef(false);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPointerDown={({ target }) => (wasField.current = isField(target))}
      onPress={() => wasField.current || onPress?.()}
      style={own.surface}
    >
      <View style={[own.page, style]}>{children}</View>
    </Pressable>
  );
}

/** What a page has at its sides. */
const EDGE = 16;

const own = StyleSheet.create({
  surface: { flexGrow: 1, marginHorizontal: -EDGE, cursor: 'auto' },
  page: { ...readingWidth, flexGrow: 1, paddingHorizontal: EDGE },
});
