/*
 * Connects the delete mutation to a confirmation dialog through `useParting`, which supplies the
 * team, the function that starts the mutation, its progress and the way to cancel. The title falls
 * back to a translated text while the team is unknown or if its name is empty.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { deleteTeamMutation } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { ConfirmationModal } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { useParting } from './use-parting';

type Props = NativeStackScreenProps<Routes, ScreenName.confirmDeleteTeam>;

/** Asks before a lead deletes a team. */
export function DeleteTeamConfirmation({ route }: Props) {
  const { t } = useTranslation('community');
  const { groupId } = route.params;
  // This mutation takes an object with the id, whereas the one for leaving takes the bare id.
  const { team, part, isParting, cancel } = useParting(groupId, deleteTeamMutation, [
    ScreenName.confirmDeleteTeam,
    ScreenName.editTeam,
  ]);
  return (
    <ConfirmationModal
      title={team?.name || t('delete-team-confirmation.name-fallback')}
      subtitle={t('delete-team-confirmation.content')}
      primaryText={t('delete-team-confirmation.action-confirm')}
      onPressPrimary={() => part({ id: groupId })}
      secondaryText={t('delete-team-confirmation.action-cancel')}
      onPressSecondary={cancel}
      isLoading={isParting}
    />
  );
}
