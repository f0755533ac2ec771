/*
 * Draws a small ring with the title of a day in it, or a filled ring with a picture when the day
 * counts towards the streak. Screen readers get the whole circle as one image with one label. As
 * the picture replaces the title, the label of a streak day has to name the day.
 */
import { useTheme } from '@sylva/data-access';
import { themePalette } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictures } from '../assets';
import { Text } from '../atoms/text';

interface Props {
  title: string;
  isStreak?: boolean;
  weekend?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One day of a week's streak. */
export function StreakCircle({ title, isStreak = false, weekend = false, style }: Props) {
  const { t } = useTranslation();
  const { alt } = useTheme().colors.text;
  // Colours the ring and the title, but not the fill: a weekend streak has a blue ring around a
  // fill of `alt`.
  const ring = weekend ? themePalette.secondary.blue : alt;
  return (
    <View
      accessible
      role="img"
      aria-label={isStreak ? t('controls.streak-day', { day: title }) : title}
      style={[own.circle, { borderColor: ring }, isStreak && { backgroundColor: alt }, style]}
    >
      {isStreak ? (
        <Image source={pictures.streak} />
      ) : (
        <Text type="buttonSmall" style={{ color: ring }}>
          {title}
        </Text>
      )}
    </View>
  );
}

const own = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    padding: 2,
    borderWidth: 2,
    borderRadius: 20,
  },
});
