import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';
import { NO_CONTROL } from './sheet-options';

/** Makes screen readers skip a backdrop. Their users close the sheet by its handle or the system's way back. */
const SKIPPED = { ...NO_CONTROL, accessibilityHint: null };

/** Dims the screen as a sheet rises from its lowest place. A press on it sends the sheet back there. */
export const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    disappearsOnIndex={0}
    appearsOnIndex={1}
    opacity={0.2}
    pressBehavior="collapse"
    {...SKIPPED}
    {...props}
  />
);

/** Dims the screen as a sheet opens. A press on it does nothing. */
export const CustomBackdrop = ({ style, ...props }: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    disappearsOnIndex={-1}
    appearsOnIndex={0}
    opacity={0.3}
    pressBehavior="none"
    {...SKIPPED}
    {...props}
    style={[style, own.backdrop]}
  />
);

const own = StyleSheet.create({
  backdrop: { backgroundColor: color.overlay },
});
