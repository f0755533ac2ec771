/*
 * Draws a picture beside a heading and a text on a coloured card. The theme's id decides what lies
 * behind them: a flat green for `quenda`, and a gradient otherwise.
 */
import { useTheme } from '@sylva/data-access';
import { color, colorPalette } from '@sylva/ui-kit/tokens';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GradientCardBackground } from '../atoms/gradient';
import { Heading } from '../atoms/heading';
import { Text } from '../atoms/text';

interface Props {
  image: ImageSourcePropType;
  heading: string;
  content: string;
  style?: StyleProp<ViewStyle>;
}

export function GradientCard({ image, heading, content, style }: Props) {
  // The gradient has to be left out for the flat card, since it would lie on top of the card's
  // background colour.
  const isFlat = useTheme().id === 'quenda';
  return (
    <View style={[own.card, isFlat && own.flat, style]}>
      {!isFlat && <GradientCardBackground width="100%" height="100%" style={StyleSheet.absoluteFill} />}
      <Image source={image} style={own.image} />
      <View style={own.texts}>
        <Heading type="card" style={[own.text, own.heading]}>
          {heading}
        </Heading>
        <Text type="tabTextSelected" style={own.text}>
          {content}
        </Text>
      </View>
    </View>
  );
}

/**
 * `overflow` clips the gradient and the picture to the round corners. `flexShrink` lets long texts
 * wrap in the width that the picture leaves, where they would otherwise run out of the card.
 */
const own = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden', borderRadius: 12 },
  flat: { backgroundColor: colorPalette.quenda.primary.green8bd843 },
  image: { width: 96, height: 120 },
  texts: { flexShrink: 1, padding: 16 },
  text: { color: color.card, textAlign: 'left' },
  heading: { marginBottom: 8 },
});
