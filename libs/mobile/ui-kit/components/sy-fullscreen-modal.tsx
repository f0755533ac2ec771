/*
 * Lays out a route as a sheet with a cross at the top and the content below it. The cross calls
 * what `useClose` returns, so callers pass no handler for closing.
 */
import { color } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Xmark } from '../molecules/xmark';
import { useClose } from './use-close';

interface Props {
  children: ReactNode;
  /**
   * Laid over the sheet's own style, so it can replace the padding there, but not the colour of
   * the safe area around it.
   */
  style?: StyleProp<ViewStyle>;
  iconSize?: number;
  /**
   * Reaches only the view around `children`, not the cross.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A modal route that covers the whole screen. */
export const SyFullscreenModal = ({ children, style, iconSize, contentContainerStyle }: Props) => (
  <SafeAreaView style={own.route}>
    <View style={[own.sheet, style]}>
      <Xmark iconSize={iconSize} onPress={useClose()} style={own.cross} />
      <View style={contentContainerStyle}>{children}</View>
    </View>
  </SafeAreaView>
);

const own = StyleSheet.create({
  route: {
    flex: 1,
    borderWidth: 1,
    borderColor: color.screenBackground,
    backgroundColor: color.screenBackground,
  },
  sheet: { flex: 1, paddingTop: 24, paddingHorizontal: 8, backgroundColor: color.screenBackground },
  cross: { alignSelf: 'flex-end', paddingVertical: 4, paddingHorizontal: 12 },
});
