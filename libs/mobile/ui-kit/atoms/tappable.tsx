import type { RefAttributes } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

interface Props extends PressableProps, RefAttributes<View> {
  /** How far beyond its edges it answers. */
  reach?: number;
  /** Its opacity while it is held. */
  held?: number;
  style?: StyleProp<ViewStyle>;
}

const TOGGLES = ['checkbox', 'combobox', 'radio', 'switch'];

/** Browsers press these by Enter alone. */
const bySpace = (press: PressableProps['onPress']) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.(event as never);
  },
});

/** What fades while it is held. `Button` has a look of its own. */
export const Tappable = ({ reach = 0, held = 0.5, role = 'button', style, ...props }: Props) => (
  <Pressable
    role={role}
    hitSlop={reach}
    {...(Platform.OS === 'web' && TOGGLES.includes(role) && bySpace(props.onPress))}
    {...props}
    style={({ pressed }) => [pressed && { opacity: held }, style]}
  />
);
