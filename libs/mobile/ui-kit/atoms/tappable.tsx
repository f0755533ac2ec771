import type { RefAttributes } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

interface Props extends PressableProps, RefAttributes<View> {
  /** How far beyond its edges it answers. */
  reach?: number;
  /** Its opacity while it is held. */
  held?: number;
  style?: StyleProp<ViewStyle>;
}

/** What can be pressed, but for `Button`. */
export const Tappable = ({ reach = 0, held = 0.5, style, ...props }: Props) => (
  <Pressable
    role="button"
    hitSlop={reach}
    {...props}
    style={({ pressed }) => [pressed && { opacity: held }, style]}
  />
);
