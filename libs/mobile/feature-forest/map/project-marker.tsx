/*
 * Draws a project as a pressable pill with its name, amount and icon, pinned to its coordinate and
 * shifted by `offset`. The name, amount and colours are available at once, while the icon waits
 * for the project's content. The size limits in the styles belong together with the estimates in
 * `pillOffsets`, which keep pills from overlapping.
 */
import { useProjectProvider, useTheme } from '@sylva/data-access';
import { maps } from '@sylva/platform';
import type { ProjectId } from '@sylva/types';
import { elevation, pictures, Text } from '@sylva/ui-kit';
import { Image, StyleSheet, View } from 'react-native';
import { WIDEST } from './pill-offsets';

interface Props {
  project: ProjectId;
  title: string;
  /** Trees or square metres. */
  amount: number;
  coordinate: maps.Position;
  offset: maps.Offset;
  onPress: (project: ProjectId) => void;
}

/** A project on the map, with what the user has there. Ignores the system's font size: larger pills would overlap. */
export function ProjectMarker({ project, title, amount, coordinate, offset, onPress }: Props) {
  const { id, colors } = useTheme();
  const { data } = useProjectProvider(project);
  // The seedling appears only once the content is there and has no icon. Until then the image has
  // no source, so no wrong picture shows first.
  const icon = data?.attributes.overview_icon?.data?.attributes.url;
  // A missing theme and the one called `default` both count as no theme of one's own. With an own
  // theme, the name uses the same text type as the amount.
  const hasOwnTheme = !!id && id !== 'default';
  const text = { color: colors.projectMarkerText };
  return (
    <maps.MapPin
      at={coordinate}
      offset={offset}
      label={`${title} - ${amount}`}
      onPress={() => onPress(project)}
    >
      <View style={[own.pill, elevation(4), { backgroundColor: colors.projectMarker }]}>
        <Text
          type={hasOwnTheme ? 'tabTextSelected' : 'tabText'}
          numberOfLines={1}
          allowFontScaling={false}
          style={[own.title, text]}
        >
          {title.toLowerCase()} -
        </Text>
        <Text type="tabTextSelected" allowFontScaling={false} style={[own.amount, text]}>
          {amount}
        </Text>
        <Image source={icon ? { uri: icon } : data && pictures.seedling} style={own.icon} />
      </View>
    </maps.MapPin>
  );
}

/**
 * The title alone may shrink, so a long name is cut and the amount stays readable.
 */
const own = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    maxWidth: WIDEST,
    borderRadius: 16,
    paddingHorizontal: 12,
  },
  title: { flexShrink: 1, textTransform: 'capitalize' },
  amount: { marginLeft: 4 },
  icon: { width: 18, height: 18, marginLeft: 4 },
});
