import { type NavigationProp, type StackActionHelpers, useNavigation } from '@react-navigation/native';
import { mapFocusState, plantSeedlingsMutation, tellFailure } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { errorReports } from '@sylva/platform';
import type { ProjectId } from '@sylva/types';
import { showToast } from '@sylva/ui-kit';
import { SyError, SyErrorCode } from '@sylva/util';
import { useMutation } from '@tanstack/react-query';
import { useSetAtom } from 'jotai';
import { useTranslation } from 'react-i18next';

/** Plants in a project, and leads from its planting sheet to what has grown there. */
export function usePlanting(project: ProjectId) {
  const { t } = useTranslation('forest');
  const navigation = useNavigation<NavigationProp<Routes> & StackActionHelpers<Routes>>();
  const lookAt = useSetAtom(mapFocusState);
  const { mutate, isPending } = useMutation({
    ...plantSeedlingsMutation,
    onError: (error) => {
      errorReports.reportWarning(`Planting failed: ${error.message}`);
      const isOffline = error instanceof SyError && error.code === SyErrorCode.plantSeedlingsNoInternet;
      if (isOffline) showToast(t('errors.no-internet'));
      else tellFailure();
    },
  });

  const plant = (amount: number, cost: number) =>
    mutate(
      { project, amount },
      {
        // Who has closed the sheet meanwhile is not called back.
        onSuccess: () => {
          lookAt({ project });
          navigation.popTo(ScreenName.myVirtualForest, { project });
          navigation.navigate(ScreenName.plantedTrees, { project, amount: amount / cost });
        },
      },
    );
  return { plant, isPlanting: isPending };
}
