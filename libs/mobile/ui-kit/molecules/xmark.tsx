/*
 * Draws a cross to press, with a translated label because the icon has no text.
 */
import { useTheme } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';

interface Props {
  onPress?: () => void;
  iconColor?: string;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

export function Xmark({ onPress, iconColor, iconSize, style }: Props) {
  const { t } = useTranslation();
  const { xMark } = useTheme().colors;
  // A size of 0 falls back to 20 as well, whereas the theme's colour steps in only for a missing
  // `iconColor`.
  return (
    <Tappable aria-label={t('controls.close')} reach={15} onPress={onPress} style={style}>
      <Icon name="xmark" size={iconSize || 20} color={iconColor ?? xMark.blue} />
    </Tappable>
  );
}
