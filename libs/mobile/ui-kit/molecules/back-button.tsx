/*
 * Draws a tappable icon for going back, as a chevron or an arrow. The icon has no text, so a
 * translated label tells screen readers what it does.
 */
import { themeColors } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';

interface Props {
  type?: 'chevron' | 'arrow';
  onPress?: () => void;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({
  type = 'chevron',
  onPress,
  color = themeColors.default.backButton.chevron,
  style,
}: Props) {
  const { t } = useTranslation();
  // The smaller icon comes with the larger `reach`, 17 for 16 and 12 for 24, so the two numbers
  // have to change together.
  const [name, size, reach] =
    type === 'chevron' ? (['chevron-left', 16, 17] as const) : (['arrow-left', 24, 12] as const);
  return (
    <Tappable aria-label={t('controls.back')} reach={reach} onPress={onPress} style={style}>
      <Icon name={name} size={size} color={color} style={{ marginTop: -2 }} />
    </Tappable>
  );
}
