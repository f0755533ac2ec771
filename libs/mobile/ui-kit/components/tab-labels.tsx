import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { useTheme } from '@sylva/data-access';
import { textStyles } from '@sylva/ui-kit/tokens';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SyText } from '../atoms/sy-text';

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
export const TopTabLabel = ({ focused, color, children }: Props) => (
  <SyText type={focused ? 'tabBold' : 'tab'} align="center" color={color} style={own.top}>
    {children}
  </SyText>
);

/** How all tabs at the top of screens look. */
export function useTopTabScreenOptions(): MaterialTopTabNavigationOptions {
  const { colors } = useTheme();
  const { width, height } = useWindowDimensions();
  return {
    tabBarLabel: (props) => <TopTabLabel {...props} />,
    tabBarStyle: { elevation: 0 },
    tabBarItemStyle: width > height ? own.flat : own.high,
    tabBarInactiveTintColor: colors.text.default,
    tabBarActiveTintColor: colors.text_active,
    tabBarIndicatorStyle: [own.indicator, { backgroundColor: colors.text_active }],
    tabBarPressColor: colors.header,
  };
}

const own = StyleSheet.create({
  // Large icons would squeeze it.
  bottom: { marginBottom: 4, flexShrink: 0 },
  below: { fontSize: 10 },
  beside: { fontSize: 13, marginLeft: 20, marginTop: 3 },
  top: { minWidth: 100 },
  high: { height: 56 },
  flat: { height: 32, minHeight: 0, paddingVertical: 4 },
  indicator: { height: 4, borderRadius: 2 },
});
