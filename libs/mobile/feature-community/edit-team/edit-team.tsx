/*
 * Connects the shared team form to an existing team: the draft starts from the team's name, the
 * saving mutation compares against that name, and success leads back to the screen before. Users
 * who are not leads get a disabled button and no way to delete.
 */
import { useNavigation } from '@react-navigation/native';
import { useTheme } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { TextButton } from '@sylva/ui-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useIsLead, useTeam } from '../team/use-team';
import { TeamForm } from './team-form';
import { useSaveTeam } from './use-save-team';
import { useTeamDraft, useTeamForm } from './use-team-form';

/** Lets the leads of a team edit it. */
export function EditTeam({ id }: { id: string }) {
  const { t } = useTranslation('community');
  const { colors } = useTheme();
  const navigation = useNavigation();
  const team = useTeam(id);
  const isLead = useIsLead(id);
  // Kept from the first render, also when a refetch brings another name. If the form began with
  // Oak and another lead has since chosen Elm, saving just a new picture finds Oak unchanged and
  // leaves Elm alone.
  const [firstName] = useState(team?.name ?? '');
  const draft = useTeamDraft(firstName);
  const form = useTeamForm(draft, useSaveTeam({ id, firstName, ...draft }));

  return (
    <TeamForm
      form={form}
      image={team?.image ? { uri: team.image } : undefined}
      isAllowed={isLead}
      onDone={navigation.goBack}
    >
      {isLead && (
        <TextButton
          title={t('edit-team.action-delete')}
          color={colors.button.destructiveTextButton}
          onPress={() => navigation.navigate(ScreenName.confirmDeleteTeam, { groupId: id })}
          style={own.delete}
        />
      )}
    </TeamForm>
  );
}

const own = StyleSheet.create({ delete: { alignSelf: 'center', marginTop: 16 } });
