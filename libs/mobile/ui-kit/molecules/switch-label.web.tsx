import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Browsers pass a press on a label on to its switch. */
export const SwitchLabel = ({ style, children }: Props) => (
  <label style={{ display: 'contents' }}>
    <View style={style}>{children}</View>
  </label>
);
