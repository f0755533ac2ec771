import { type RouteProp, useRoute } from '@react-navigation/native';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useMapFocus } from '../map/use-map-focus';
import { PlantingForm } from './planting-form';

/** The sheet for planting. The `key` resets the chosen amount when the project changes. */
export function PlantTrees() {
  const { project } = useRoute<RouteProp<Routes, ScreenName.plantTrees>>().params;
  useMapFocus(project);
  return <PlantingForm key={project} project={project} />;
}
