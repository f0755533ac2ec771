import {
  availableSeedlingsState,
  canPlantWith,
  smallestCostOf,
  useProjectProvider,
} from '@sylva/data-access';
import { restoresHabitat } from '@sylva/types';
import { useAtomValue } from 'jotai';

/** Whether the user has enough seedlings to plant, whether that restores habitat, and the lowest price. */
export function usePlantingChance() {
  const { data: provider } = useProjectProvider('project-provider');
  return {
    canPlant: canPlantWith(useAtomValue(availableSeedlingsState), provider),
    isRestoring: restoresHabitat(provider?.attributes.uid),
    smallestCost: smallestCostOf(provider),
  };
}
