import { useNavigation } from '@react-navigation/native';
import { availableSeedlingsState, costOf, useProjectProvider } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import type { ProjectId } from '@sylva/types';
import { useAtomValue } from 'jotai';

/** Leads from a project to planting there, or says what is missing for it. */
export function useSpendSeedlings() {
  const { navigate } = useNavigation();
  const available = useAtomValue(availableSeedlingsState);
  const { data: provider } = useProjectProvider('project-provider');

  return function handleSpendSeedlings(project: ProjectId) {
    if (available < costOf(project, provider)) return navigate(ScreenName.notEnoughSeedlings, { project });
    navigate(ScreenName.plantTrees, { project }, { pop: true });
  };
}
