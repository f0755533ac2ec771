import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Tappable } from '../../atoms/tappable';
import { BOTTOM_SHEET_HANDLE_HEIGHT } from './bottom-sheet-handle';

interface Props {
  action: 'open' | 'close';
  onPress: () => void;
}

/** A button over a sheet's handle, for users who cannot drag the sheet. */
export function SheetGrip({ action, onPress }: Props) {
  const { t } = useTranslation();
  return <Tappable aria-label={t(`controls.${action}`)} onPress={onPress} style={own.grip} />;
}

const own = StyleSheet.create({
  // Leaves room for the arrow that a handle can have at its side.
  grip: { ...StyleSheet.absoluteFill, marginHorizontal: BOTTOM_SHEET_HANDLE_HEIGHT },
});
