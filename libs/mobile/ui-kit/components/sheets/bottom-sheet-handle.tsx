import { useTheme } from '@sylva/data-access';
import { color } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../atoms/icon';
import { Tappable } from '../../atoms/tappable';

/** Also the lowest height of a sheet, at which only its handle shows. */
export const BOTTOM_SHEET_HANDLE_HEIGHT = 48;

interface Props {
  showIndicator?: boolean;
  /** Called by a back arrow, which shows only if this is set. */
  goBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function BottomSheetHandle({ showIndicator = true, goBack, style }: Props) {
  const { t } = useTranslation();
  const { bottomSheetHandle } = useTheme().colors;
  return (
    <View style={[own.handle, style]}>
      {goBack && (
        <Tappable aria-label={t('controls.back')} onPress={goBack} style={own.back}>
          <Icon name="arrow-left" size={24} color={bottomSheetHandle} />
        </Tappable>
      )}
      {showIndicator && <View style={[own.indicator, { backgroundColor: bottomSheetHandle }]} />}
    </View>
  );
}

const own = StyleSheet.create({
  handle: {
    alignItems: 'center',
    height: BOTTOM_SHEET_HANDLE_HEIGHT,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: color.card,
  },
  back: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: BOTTOM_SHEET_HANDLE_HEIGHT,
    height: BOTTOM_SHEET_HANDLE_HEIGHT,
  },
  indicator: { width: 32, height: 4, marginTop: 12, borderRadius: 2 },
});
