import { useTheme } from '@sylva/data-access';
import { Button, type ButtonState, color, Seedling, Text } from '@sylva/ui-kit';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

/** Windows narrower than this leave less room for the number of seedlings. */
const NARROW = 380;

interface Props {
  /** How many seedlings it is. */
  title?: string;
  description: string;
  buttonLabel?: string;
  /** The button's name for screen readers, if its label alone does not say what the user gets. */
  buttonName?: string;
  /** Below the button. */
  byline?: string;
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of the shop. */
export function SeedlingsProduct({
  title,
  description,
  buttonLabel = 'Empty Button',
  buttonName,
  byline,
  loading = false,
  disabled = false,
  onPress,
  style,
}: Props) {
  const { kpiCard: backgroundColor } = useTheme().colors;
  const { width, fontScale } = useWindowDimensions();
  const minWidth = width < NARROW ? '17%' : '20%';
  const waiting: ButtonState = disabled ? 'disabled' : 'enabled';
  return (
    <View style={[own.row, { backgroundColor }, style]}>
      {title && <Seedling amount={title} style={[own.badge, { minWidth }, fontScale > 1 && own.wide]} />}
      <Text type="tabText" style={own.description}>
        {description}
      </Text>
      <View style={own.action}>
        <Button
          aria-label={buttonName}
          state={loading ? 'active' : waiting}
          onPress={onPress}
          style={own.button}
          textWrapperStyle={own.label}
        >
          {buttonLabel}
        </Button>
        {byline && (
          <Text type="caption" style={own.byline}>
            {byline}
          </Text>
        )}
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
  },
  // The same width in every row, so that the descriptions align.
  badge: { justifyContent: 'flex-start', flexBasis: 60 },
  // Large figures need all of their width.
  wide: { flexBasis: 'auto' },
  description: { flexGrow: 1, flexShrink: 1 },
  action: { minWidth: 96, gap: 4 },
  button: { alignSelf: 'stretch', margin: 0 },
  label: { paddingHorizontal: 12 },
  byline: { color: color.discountText, textAlign: 'center' },
});
