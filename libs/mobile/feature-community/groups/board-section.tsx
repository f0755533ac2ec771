import { ON_TOP } from '@sylva/data-access';
import { HeadingWithTooltip, TextButtonWithChevron } from '@sylva/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  tooltip: string;
  /** Of the tooltip: width and height. */
  size: [number, number];
  /** The ids of all entries on the whole board. */
  ranked: string[] | undefined;
  action: string;
  /** Leads to the whole board. */
  onPress: () => void;
  /** The top of the board. */
  children: ReactNode;
}

export const BoardSection = ({
  title,
  tooltip,
  size: [width, height],
  ranked = [],
  action,
  onPress,
  children,
}: Props) => (
  <View style={own.section}>
    <HeadingWithTooltip variant="alt" title={title} toolTipContent={tooltip} width={width} height={height} />
    {children}
    {ranked.length > ON_TOP && <TextButtonWithChevron title={action} onPress={onPress} />}
  </View>
);

const own = StyleSheet.create({ section: { marginTop: 32 } });
