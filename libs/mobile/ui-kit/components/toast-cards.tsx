/*
 * Draws cards for two kinds of messages, errors and successes. Both build on `ToastCard`, which
 * fits the card to the window, and both put a message beside an optional cross. The message
 * ignores presses, so that they reach what lies below.
 */
import { color, readingWidth } from '@sylva/ui-kit/tokens';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { pictures } from '../assets';
import { elevation } from '../atoms/elevation';
import { Text } from '../atoms/text';
import { Card } from '../molecules/card';
import { Xmark } from '../molecules/xmark';

interface CardProps {
  style?: ViewStyle;
  children: ReactNode;
}

function ToastCard({ style, children }: CardProps) {
  const { width, height } = useWindowDimensions();
  // A window 390 wide gives a card of 358, and `maxWidth` caps it in wide ones. Windows higher
  // than 700 move it down by 20. `style` comes last, so a toast can override all of this.
  return <Card style={[own.card, { width: width - 32 }, height > 700 && own.lower, style]}>{children}</Card>;
}

interface Props {
  text?: string;
  /** Called by a cross, which shows only if this is set. */
  onPress?: () => void;
}

/**
 * `space-between` moves the cross to the far end. Without a cross, the message is the only child
 * and stays at the start.
 */
export const ToastError = ({ text, onPress }: Props) => (
  <ToastCard style={own.apart}>
    <View style={[own.message, own.apart]}>
      <Image source={pictures.information} tintColor={color.error} style={own.information} />
      <Text type="tabText" style={[own.text, own.error]}>
        {text}
      </Text>
    </View>
    {onPress && <Xmark iconColor={color.redXmark} onPress={onPress} style={own.cross} />}
  </ToastCard>
);

/**
 * Here the message itself grows and so pushes the cross to the end. The least height of 64 also
 * holds for a short text without an image.
 */
export const ToastSuccess = ({ text, image, onPress }: Props & { image?: ImageSourcePropType }) => (
  <ToastCard style={own.success}>
    <View style={[own.message, own.wide]}>
      {image && <Image source={image} />}
      <Text type="tabText" style={own.text}>
        {text}
      </Text>
    </View>
    {onPress && <Xmark onPress={onPress} style={own.cross} />}
  </ToastCard>
);

/**
 * Message and text may both shrink, so a long text wraps instead of pushing the cross out of the
 * card.
 */
const own = StyleSheet.create({
  card: {
    ...elevation(16),
    maxWidth: readingWidth.maxWidth,
    overflow: 'visible',
    flexGrow: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    // Only the cross takes presses. All others reach the screen below.
    pointerEvents: 'box-none',
  },
  lower: { top: 20 },
  apart: { justifyContent: 'space-between' },
  success: { minHeight: 64 },
  message: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, minWidth: 0, pointerEvents: 'none' },
  // Upside down its "i" is an exclamation mark.
  information: { marginRight: 12, transform: [{ rotate: '180deg' }] },
  // Long words break.
  text: { flexShrink: 1, minWidth: 0, marginHorizontal: 12, paddingBottom: 0 },
  wide: { flexGrow: 1 },
  error: { marginLeft: 16, color: color.error },
  cross: { alignSelf: 'flex-start' },
});
