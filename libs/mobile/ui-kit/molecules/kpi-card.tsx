import { useWriting } from '@sylva/i18n';
import { atoms, BASE_PIXEL } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '../atoms/text';

interface Props {
  icon: ImageSourcePropType;
  title: ReactNode;
  subtitle: ReactNode;
  iconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** One key figure, which screen readers read as one. */
export function KPICard({ icon, title, subtitle, iconStyle, titleStyle, subtitleStyle, style }: Props) {
  const { writeFigure } = useWriting();
  return (
    <View accessible style={[own.card, style]}>
      <Image source={icon} style={[own.icon, iconStyle]} />
      <Text type="tabTextSelected" style={[own.text, titleStyle]}>
        {typeof title === 'number' ? writeFigure(title) : title}
      </Text>
      <Text
        type="tabText"
        // Three such cards share a phone's width, and words stay whole.
        maxFontSizeMultiplier={1.5}
        style={[own.text, own.subtitle, subtitleStyle]}
      >
        {subtitle}
      </Text>
    </View>
  );
}

const own = StyleSheet.create({
  card: {
    ...atoms.radius3,
    ...atoms.bgWhite,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 16,
  },
  icon: { width: 6 * BASE_PIXEL, height: 6 * BASE_PIXEL, resizeMode: 'contain' },
  // A browser would let a long word run out of the card.
  text: { maxWidth: '100%', marginVertical: 2 },
  subtitle: { textAlign: 'center' },
});
