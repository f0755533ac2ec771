import type { ReactNode, RefAttributes } from 'react';
import {
  Platform,
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

interface Props extends Omit<PressableProps, 'children'>, RefAttributes<View> {
  /** How far beyond its edges it can be pressed. */
  reach?: number;
  /** Its opacity while it is pressed. */
  held?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const TOGGLES = ['checkbox', 'combobox', 'radio', 'switch'];

/** iPhones do not know the role "combobox", and would not say that the control can be pressed. */
const asKnown = (role: Role) => (Platform.OS === 'ios' && role === 'combobox' ? 'button' : role);

/** In browsers, `Pressable` lets Enter press these roles, but not the space bar. */
const bySpace = (press: PressableProps['onPress']) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.(event as never);
  },
});

/** Browsers ignore `hitSlop`. There, this invisible view enlarges the area that can be pressed. */
const Reach = ({ reach }: { reach: number }) => (
  <View style={{ position: 'absolute', top: -reach, right: -reach, bottom: -reach, left: -reach }} />
);

/** Any control other than a `Button`. It fades while it is pressed. */
export const Tappable = ({ reach = 0, held = 0.5, role = 'button', style, children, ...props }: Props) => (
  <Pressable
    role={asKnown(role)}
    hitSlop={reach}
    {...(Platform.OS === 'web' && TOGGLES.includes(role) && bySpace(props.onPress))}
    {...props}
    style={({ pressed }) => [pressed && { opacity: held }, style]}
  >
    {Platform.OS === 'web' && reach > 0 && <Reach reach={reach} />}
    {children}
  </Pressable>
);
