/*
 * Draws a padded box with round corners around its children.
 */
import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet, View, type ViewProps } from 'react-native';

/**
 * `style` comes last, so callers can override the box, as `ChallengeProgressCard` does.
 */
export const Card = ({ style, ...props }: ViewProps) => <View {...props} style={[own.card, style]} />;

const own = StyleSheet.create({
  card: {
    flexGrow: 1,
    overflow: 'hidden',
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: color.card,
  },
});
