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

/** The content of a scrolling page. `onPress` is called for presses beside its controls, up to the screen's edges. */
export function Background({ onPress, style, children }: Props) {
  // In a browser, `onPress` is also called for presses on a field, even if the field has moved away meanwhile.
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

/** The padding of a page at its sides. */
const EDGE = 16;

const own = StyleSheet.create({
  surface: { flexGrow: 1, marginHorizontal: -EDGE, cursor: 'auto' },
  page: { ...readingWidth, flexGrow: 1, paddingHorizontal: EDGE },
});
