import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { color } from '@sylva/ui-kit/tokens';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '../atoms/heading';

/** The height of the bar below, with the system's own above it. */
export const useTopBarHeight = () => own.row.height + useSafeAreaInsets().top;

interface Props {
  route: { name: string };
  options: NativeStackNavigationOptions;
  style?: StyleProp<ViewStyle>;
}

const BACK = { canGoBack: true };

/** How far the title stays from both edges, more when a wide button stands there. */
const BESIDE = 48;
const GAP = 8;

const titleOf = ({ headerTitle, title }: NativeStackNavigationOptions, route: string) =>
  typeof headerTitle === 'string' ? headerTitle : (title ?? route);

/** The bar over the screens of a stack. */
export function NavigationTopBar({ route, options, style }: Props) {
  const { top, left } = useSafeAreaInsets();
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
          style={[own.slot, own.right]}
        >
          {headerRight?.(BACK)}
        </View>
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  bar: { paddingHorizontal: 16, backgroundColor: color.screenBackground },
  row: { height: 60, justifyContent: 'center' },
  slot: { position: 'absolute', top: 22 },
  left: { left: 0 },
  right: { right: 0 },
});
