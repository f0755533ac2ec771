import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  style: StyleProp<ViewStyle>;
  /** What a press on the switch would do. */
  onPress: () => void;
  children: ReactNode;
}

/** Lets a press anywhere on a row toggle its switch, which alone is smaller than a fingertip. */
export const SwitchLabel = (props: Props) => <Pressable accessible={false} {...props} />;
