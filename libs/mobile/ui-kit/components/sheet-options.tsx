import { BottomSheetHandle, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';

/** Screen readers would otherwise take a whole sheet, or its handle, for one control. */
const NO_CONTROL = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

const Handle = (props: BottomSheetHandleProps) => (
  <BottomSheetHandle {...props} {...NO_CONTROL} accessibilityHint={null} />
);

/** What all sheets have in common. */
export const sheetOptions = { ...NO_CONTROL, enableDynamicSizing: false, handleComponent: Handle };
