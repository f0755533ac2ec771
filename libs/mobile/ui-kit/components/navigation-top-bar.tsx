import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { color } from '@sylva/ui-kit/tokens';
import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../atoms/heading';

const ROW = 60;
/** What a title of two lines takes, which grows with the letters. */
const TWO_LINES = 44;

/** The height of the bar below at most, with the system's own above it. */
export const useTopBarHeight = () =>
  Math.max(ROW, TWO_LINES * useWindowDimensions().fontScale) + useSafeAreaInsets().top;

interface Props {
  route: { name: string };
  options: NativeStackNavigationOptions;
  style?: StyleProp<ViewStyle>;
}

const BACK = { canGoBack: true };

/** How far the title stays from both edges, more when a wide button stands there. */
const BESIDE = 48;
const GAP = 8;
/** Of a button at the right, which keeps its middle in large letters. */
const HALF_LINE = 9.5;

const titleOf = ({ headerTitle, title }: NativeStackNavigationOptions, route: string) =>
  typeof headerTitle === 'string' ? headerTitle : (title ?? route);

/** The bar over the screens of a stack. */
export function NavigationTopBar({ route, options, style }: Props) {
  const { top, left } = useSafeAreaInsets();
  const { fontScale } = useWindowDimensions();
  const [atRight, setAtRight] = useState(0);
  const title = titleOf(options, route.name);
  const { headerStyle, headerBackVisible, headerLeft, headerRight } = options;
  return (
    <View style={[own.bar, headerStyle, style, { paddingTop: top, paddingLeft: 16 + left }]}>
      <View style={[own.row, headerStyle, style]}>
        {!!title && (
          <Heading
            type="h4"
            aria-level={1}
            numberOfLines={2}
            style={{ marginHorizontal: Math.max(BESIDE, atRight + GAP) }}
          >
            {title}
          </Heading>
        )}
        <View style={[own.slot, own.left]}>{headerBackVisible !== false && headerLeft?.(BACK)}</View>
        <View
          onLayout={({ nativeEvent }) => setAtRight(nativeEvent.layout.width)}
          style={[own.slot, own.right, { marginTop: HALF_LINE * (1 - fontScale) }]}
        >
          {headerRight?.(BACK)}
        </View>
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  bar: { paddingHorizontal: 16, backgroundColor: color.screenBackground },
  row: { minHeight: ROW, justifyContent: 'center', paddingVertical: 2 },
  slot: { position: 'absolute', top: 22 },
  left: { left: 0 },
  right: { right: 0 },
});
