import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type GestureResponderEvent, StyleSheet } from 'react-native';
import { Tappable } from '../../atoms/tappable';
import { BOTTOM_SHEET_HANDLE_HEIGHT } from './bottom-sheet-handle';

/** A finger that moves farther than this drags the sheet, and does not press. */
const DRAG = 8;

interface Props {
  action: 'open' | 'close';
  onPress: () => void;
}

/** A button over a sheet's handle, for users who cannot drag the sheet. */
export function SheetGrip({ action, onPress }: Props) {
  const { t } = useTranslation();
  const start = useRef(0);
  // A drag of the sheet ends with a press as well.
  const press = ({ nativeEvent }: GestureResponderEvent) => {
    if (!(Math.abs(nativeEvent.pageY - start.current) > DRAG)) onPress();
  };
  return (
    <Tappable
      aria-label={t(`controls.${action}`)}
      onPressIn={({ nativeEvent }) => void (start.current = nativeEvent.pageY)}
      onPress={press}
      style={own.grip}
    />
  );
}

const own = StyleSheet.create({
  // Leaves room for the arrow that a handle can have at its side.
  grip: { ...StyleSheet.absoluteFill, marginHorizontal: BOTTOM_SHEET_HANDLE_HEIGHT },
});
