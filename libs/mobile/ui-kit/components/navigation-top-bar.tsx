import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { color } from '@sylva/ui-kit/tokens';
import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../atoms/heading';

const ROW = 60;
/** The height of a title of two lines, before the phone enlarges its letters. */
const TWO_LINES = 44;

/** The greatest height of `NavigationTopBar`, including the system's status bar. */
export const useTopBarHeight = () =>
  Math.max(ROW, TWO_LINES * useWindowDimensions().fontScale) + useSafeAreaInsets().top;

interface Props {
  route: { name: string };
  options: NativeStackNavigationOptions;
  style?: StyleProp<ViewStyle>;
}

const BACK = { canGoBack: true };

/** The distance between the title and both edges. A wide button at the right increases it. */
const BESIDE = 48;
const GAP = 8;
/** Half the height of the button at the right. When letters grow, the button moves up to stay centred. */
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
