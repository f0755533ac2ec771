import { StackActions, useNavigation } from '@react-navigation/native';
import { plantSeedlingsMutation, tellFailure } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { errorReports } from '@sylva/platform';
import type { ProjectId } from '@sylva/types';
import { showToast } from '@sylva/ui-kit';
import { SyError, SyErrorCode } from '@sylva/util';
import { useIsMutating, useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

/** Plants in a project. Then replaces the planting sheet by that of the user's plants there, and opens a modal. */
export function usePlanting(project: ProjectId) {
  const { t } = useTranslation('forest');
  const navigation = useNavigation();
  const { mutate, isSuccess } = useMutation({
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
        // Not called if the user has closed the sheet meanwhile.
        onSuccess: () => {
          // The project's page may have opened over the planting sheet meanwhile. Both close.
          navigation.dispatch(({ key }) => ({
            ...StackActions.popTo(ScreenName.myVirtualForest, { project }),
            target: key,
          }));
          navigation.navigate(ScreenName.plantedTrees, { project, amount: amount / cost });
        },
      },
    );
  // The sheet may have been closed and opened again meanwhile.
  const isUnderWay = useIsMutating({ mutationKey: plantSeedlingsMutation.mutationKey }) > 0;
  // After a success the sheet closes. While it does, it looks as before.
  return { plant, isPlanting: isUnderWay || isSuccess };
}
