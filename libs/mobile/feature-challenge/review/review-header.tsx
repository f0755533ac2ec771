import type { Media } from '@sylva/data-access';
import { Button, outOfReach, Text } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  title?: string;
  text: ReactNode;
  /** Whether something in it is not known yet. Then it is invisible, but keeps its room. */
  isTitleAwaited?: boolean;
  isTextAwaited?: boolean;
  image: Media | undefined;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/** Title, text and picture at the top of a review. */
export function ReviewHeader({
  title,
  text,
  isTitleAwaited = false,
  isTextAwaited = false,
  image,
  children,
  style,
  imageStyle,
}: Props) {
  const { height, fontScale } = useWindowDimensions();
  // The picture is smaller on low screens and with large letters, to leave room for the buttons.
  const side = Math.min(200, height / 4 / fontScale);
  const uri = image?.data?.attributes.url;
  return (
    <View style={style}>
      <View>
        <View {...outOfReach(isTitleAwaited)} style={isTitleAwaited && own.awaited}>
          {/* Limited, because the longest words must fit into one line. */}
          <Text type="h1" role="heading" maxFontSizeMultiplier={1.3}>
            {title}
          </Text>
        </View>
        <View {...outOfReach(isTextAwaited)} style={isTextAwaited && own.awaited}>
          <Text type="p" style={own.text}>
            {text}
          </Text>
        </View>
      </View>
      <Image
        source={uri ? { uri, cache: 'force-cache' } : undefined}
        style={[own.picture, { width: side, height: side }, imageStyle]}
      />
      {children}
    </View>
  );
}

interface ButtonProps {
  onPress: () => void;
  children: string;
}

ReviewHeader.Button = (props: ButtonProps) => <Button size="medium" style={own.button} {...props} />;

const own = StyleSheet.create({
  awaited: { opacity: 0 },
  text: { textAlign: 'center' },
  picture: { alignSelf: 'center', resizeMode: 'contain' },
  button: { marginTop: 56 },
});
