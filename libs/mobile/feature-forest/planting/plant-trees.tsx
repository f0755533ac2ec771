import { type RouteProp, useRoute } from '@react-navigation/native';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useMapFocus } from '../map/use-map-focus';
import { PlantingForm } from './planting-form';

/** The sheet in which somebody plants. What was set there for one project says nothing about another. */
export function PlantTrees() {
  const { project } = useRoute<RouteProp<Routes, ScreenName.plantTrees>>().params;
  useMapFocus(project);
  return <PlantingForm key={project} project={project} />;
}
