/*
 * Connects the leave mutation to a confirmation dialog through `useParting`, and words the
 * question differently for the last member. Opening the dialog changes nothing; only the primary
 * button calls `part`.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { leaveGroupMutation } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { ConfirmationModal } from '@sylva/ui-kit';
import { useTranslation } from 'react-i18next';
import { useParting } from './use-parting';

type Props = NativeStackScreenProps<Routes, ScreenName.confirmLeaveTeam>;

/** Asks before the user leaves a team. A team is deleted when its last member leaves. */
export function LeaveTeamConfirmation({ route }: Props) {
  const { t } = useTranslation('community');
  const { groupId } = route.params;
  const { team, part, isParting, cancel } = useParting(groupId, leaveGroupMutation, [
    ScreenName.confirmLeaveTeam,
  ]);
  // A team that is not loaded counts as not last, so the ordinary text shows until the members are
  // known. One member gives 1 < 2 and the text for the last.
  const isLast = !!team && team.members.length < 2;
  return (
    <ConfirmationModal
      title={team?.name || t('leave-team-confirmation.name-fallback')}
      subtitle={t(`leave-team-confirmation.${isLast ? 'last' : 'content'}`)}
      primaryText={t('leave-team-confirmation.action-confirm')}
      onPressPrimary={() => part(groupId)}
      secondaryText={t('leave-team-confirmation.action-cancel')}
      onPressSecondary={cancel}
      isLoading={isParting}
    />
  );
}
