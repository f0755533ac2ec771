import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useTheme } from '@sylva/data-access';
import { textStyles } from '@sylva/ui-kit/tokens';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';
import { SyText } from '../atoms/sy-text';
import { asOneWord } from '../atoms/word-fit';
import { shareWidth } from './tab-widths';

interface Props {
  focused: boolean;
  color: string;
  children: string;
}

/** The label of a main tab. */
export const BottomTabLabel = ({
  focused,
  color,
  position,
  children,
}: Props & { position: 'beside-icon' | 'below-icon' }) => (
  <SyText
    type="tab"
    align="center"
    color={color}
    numberOfLines={1}
    allowFontScaling={false}
    style={[
      own.bottom,
      position === 'beside-icon' ? own.beside : own.below,
      focused && textStyles.tab.variants.bold,
    ]}
  >
    {children}
  </SyText>
);

/** The label of a tab at the top of a screen. */
export const TopTabLabel = ({
  focused,
  color,
  style,
  children,
}: Props & { style?: StyleProp<TextStyle> }) => (
  <SyText type={focused ? 'tabBold' : 'tab'} align="center" color={color} style={style}>
    {children}
  </SyText>
);

/** The width of an icon that stands beside the name of a main tab, with the space around it. */
const ICON = 60;
/** The font sizes of names beside and below their icons. */
const BESIDE = 13;
const BELOW = 10;

/**
 * Options for main tabs with these names: their titles, and how they share the width of the bar. In wide windows the
 * names stand beside the icons, if they fit there.
 */
export function useBottomTabOptions(names: readonly string[]) {
  const { width, height } = useWindowDimensions();
  const titles = names.map(asOneWord);
  const beside = shareWidth(titles, width - names.length * ICON, BESIDE);
  const isBeside = (width > height || width >= 768) && (beside.fontSize ?? BESIDE) >= BESIDE;
  const widths = isBeside
    ? beside.widths.map((name) => name + ICON)
    : shareWidth(titles, width, BELOW).widths;
  return names.map((title, index) => ({
    title,
    tabBarItemStyle: { flex: widths[index] },
    tabBarLabelPosition: isBeside ? ('beside-icon' as const) : ('below-icon' as const),
  }));
}

/** Options for these tabs at the top of a screen. They share its width, and all have the same font size. */
export function useTopTabScreenOptions(tabs: { title: string }[]): MaterialTopTabNavigationOptions {
  const { colors } = useTheme();
  const { width, height, fontScale } = useWindowDimensions();
  const names = tabs.map(({ title }) => title);
  const { fontSize, widths } = shareWidth(names, width, 15, Math.max(1, fontScale));
  const shape = width > height ? own.flat : own.high;
  const styleOf = (name: string) => [{ width: widths[names.indexOf(name)] }, !!fontSize && { fontSize }];
  return {
    tabBarLabel: (props) => <TopTabLabel {...props} style={styleOf(props.children)} />,
    tabBarStyle: { elevation: 0 },
    tabBarItemStyle: [own.item, fontScale > 1 ? own.growing : shape],
    tabBarInactiveTintColor: colors.text.default,
    tabBarActiveTintColor: colors.text_active,
    tabBarIndicatorStyle: [own.indicator, { backgroundColor: colors.text_active }],
    tabBarPressColor: colors.header,
  };
}

const own = StyleSheet.create({
  // Large icons would squeeze the label.
  bottom: { marginBottom: 4, flexShrink: 0 },
  // A long name may be wider than its tab, as the names beside it rarely fill theirs.
  below: { maxWidth: '140%', marginHorizontal: -4, fontSize: BELOW },
  beside: { fontSize: BESIDE, marginLeft: 20, marginTop: 3 },
  item: { width: 'auto', paddingHorizontal: 0 },
  high: { height: 56 },
  growing: { minHeight: 56 },
  flat: { height: 32, minHeight: 0, paddingVertical: 4 },
  indicator: { height: 4, borderRadius: 2 },
});
