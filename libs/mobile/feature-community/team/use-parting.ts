import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { refreshTeams, tellFailure } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useIsMutating, useMutation, type UseMutationOptions } from '@tanstack/react-query';
import { openTeamTab } from '../open-team-tab';
import { useTeam } from './use-team';

/**
 * Leaves or deletes a team. If the user is then still on one of the `screens` for this team, opens the list of teams.
 * The confirmation itself may have been closed meanwhile.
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
      // The team may have been left or deleted despite the error.
      void refreshTeams();
      if (navigation.isFocused()) navigation.goBack();
    },
  });
  return {
    // The team as it was before: its members change while the confirmation is still open.
    team: context ?? team,
    part: mutate,
    // The confirmation may have been closed and opened again meanwhile.
    isParting: useIsMutating({ mutationKey }) > 0,
    cancel: () => navigation.goBack(),
  };
}
