/*
 * Returns a handler that compares the balance with the project's cost at the time of the last
 * render and navigates accordingly.
 */
import { useNavigation } from '@react-navigation/native';
import { availableSeedlingsState, costOf, useProjectProvider } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import type { ProjectId } from '@sylva/types';
import { useAtomValue } from 'jotai';

/** Opens the planting sheet of a project, or says how many seedlings are missing. */
export function useSpendSeedlings() {
  const { navigate } = useNavigation();
  const available = useAtomValue(availableSeedlingsState);
  const { data: provider } = useProjectProvider('project-provider');

  return function handleSpendSeedlings(project: ProjectId) {
    // A balance equal to the cost is enough. `pop` goes back to a planting sheet already in the
    // stack instead of adding another.
    if (available < costOf(project, provider)) return navigate(ScreenName.notEnoughSeedlings, { project });
    navigate(ScreenName.plantTrees, { project }, { pop: true });
  };
}
