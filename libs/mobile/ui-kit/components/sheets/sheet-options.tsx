import {
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
} from '@gorhom/bottom-sheet';
import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet, View } from 'react-native';

/** Screen readers would otherwise take a whole sheet, or each of its layers, for one control. */
export const NO_CONTROL = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...NO_CONTROL} accessibilityHint={null} />
);

const Background = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View style={[own.background, style, { pointerEvents }]} />
);

/** What all sheets have in common. */
export const sheetOptions = {
  ...NO_CONTROL,
  enableDynamicSizing: false,
  handleComponent: Handle,
  backgroundComponent: Background,
};

const own = StyleSheet.create({ background: { borderRadius: 15, backgroundColor: color.card } });
