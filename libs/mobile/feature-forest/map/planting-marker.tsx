import { useWriting } from '@sylva/i18n';
import { maps } from '@sylva/platform';
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { PlacedPlant } from './tree-coordinates';

interface Props {
  /** The first of its trees. */
  tree: PlacedPlant;
  count: number;
  /** The project's name. */
  project: string;
  onPress: (tree: PlacedPlant) => void;
}

/** An invisible button for keyboards and screen readers. The map itself draws the trees. */
export function PlantingMarker({ tree, count, project, onPress }: Props) {
  const { t } = useTranslation();
  const { writeDays } = useWriting();
  const date = writeDays('whole-day', dayjs(tree.timestamp.toDate()));
  return (
    <maps.MapPin
      at={tree.center}
      label={t('controls.planting', { count, date, project })}
      onPress={() => onPress(tree)}
    >
      <View style={own.reach} />
    </maps.MapPin>
  );
}

const own = StyleSheet.create({ reach: { width: 44, height: 44 } });
