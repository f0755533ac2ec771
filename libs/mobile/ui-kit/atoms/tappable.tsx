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
  /** How far beyond its edges it answers. */
  reach?: number;
  /** Its opacity while it is held. */
  held?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const TOGGLES = ['checkbox', 'combobox', 'radio', 'switch'];

/** iPhones have no word for a drop-down, and would not say that it can be pressed. */
const asKnown = (role: Role) => (Platform.OS === 'ios' && role === 'combobox' ? 'button' : role);

/** Browsers press these by Enter alone. */
const bySpace = (press: PressableProps['onPress']) => ({
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.(event as never);
  },
});

/** Browsers ignore `hitSlop`. There an empty part of the control reaches as far. */
const Reach = ({ reach }: { reach: number }) => (
  <View style={{ position: 'absolute', top: -reach, right: -reach, bottom: -reach, left: -reach }} />
);

/** What fades while it is held. `Button` has a look of its own. */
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
