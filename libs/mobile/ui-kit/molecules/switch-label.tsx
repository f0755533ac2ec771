import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  style: StyleProp<ViewStyle>;
  /** What a press on the switch would do. */
  onPress: () => void;
  children: ReactNode;
}

/** What stands around a switch answers for it, as that alone is smaller than a fingertip. */
export const SwitchLabel = (props: Props) => <Pressable accessible={false} {...props} />;
