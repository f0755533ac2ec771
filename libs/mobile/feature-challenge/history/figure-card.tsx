/*
 * Wraps the kit's KPI card so that cards in a row share its width equally and have a border in the
 * theme's colour.
 */
import { useTheme } from '@sylva/data-access';
import { KPICard } from '@sylva/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** One of two key figures in a row. */
export function FigureCard(props: ComponentProps<typeof KPICard>) {
  const { kpiCardBorder: borderColor } = useTheme().colors;
  // `style` stands after the spread, so a style from the caller is replaced, not merged.
  return <KPICard {...props} style={[own.card, { borderColor }]} />;
}

FigureCard.Row = ({ children }: { children: ReactNode }) => <View style={own.row}>{children}</View>;

const own = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: { flex: 1, borderWidth: 1 },
});
