import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { refreshTeams, tellFailure } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useIsMutating, useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { openTeamTab } from '../open-team-tab';
import { useTeam } from './use-team';

/**
 * Leaves a team or deletes it, and leads on to the list of teams, also when the confirmation was closed meanwhile: from
 * any of the `screens` that is open for this team. Whoever has gone elsewhere stays there.
 */
export function useParting<Variables>(
  groupId: string,
  parting: Pick<UseMutationOptions<void, Error, Variables>, 'mutationFn' | 'meta'>,
  screens: ScreenName[],
) {
  const navigation = useNavigation<NativeStackNavigationProp<Routes>>();
  const team = useTeam(groupId);
  const mutationKey = ['part-from-team', groupId];
  const { mutate, context } = useMutation({
    ...parting,
    mutationKey,
    onMutate: () => team,
    onSuccess: () => {
      const { name, params = {} } = navigation.getState().routes.at(-1)!;
      if (screens.includes(name) && Object.values(params).includes(groupId)) openTeamTab(navigation);
    },
    onError: () => {
      tellFailure();
      // The answer alone may have been lost.
      void refreshTeams();
      if (navigation.isFocused()) navigation.goBack();
    },
  });
  return {
    // Its members change while the user still reads what was asked.
    team: context ?? team,
    part: mutate,
    // The confirmation may have been closed and opened again meanwhile.
    isParting: useIsMutating({ mutationKey }) > 0,
    cancel: () => navigation.goBack(),
  };
}
