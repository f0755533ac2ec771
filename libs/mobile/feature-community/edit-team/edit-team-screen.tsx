/*
 * Chooses between creating and editing by the route's `id`, and wires up the creating form: the
 * draft holds what is typed, the mutation sends it, and the form drives both.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { customerIdState } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { useAtomValue } from 'jotai';
import { openTeamTab } from '../open-team-tab';
import { EditTeam } from './edit-team';
import { TeamForm } from './team-form';
import { useCreateTeam } from './use-create-team';
import { useTeamDraft, useTeamForm } from './use-team-form';

type Props = NativeStackScreenProps<Routes, ScreenName.editTeam>;

/**
 * A component of its own, so that the hooks for creating run only when no id was given.
 */
function NewTeam({ navigation }: Pick<Props, 'navigation'>) {
  const customerId = useAtomValue(customerIdState);
  const draft = useTeamDraft();
  // The mutation gets the draft of the current render, so a submit sends the name and picture as
  // they are now.
  const form = useTeamForm(draft, useCreateTeam({ customerId, ...draft }));
  return <TeamForm form={form} onDone={() => openTeamTab(navigation)} />;
}

/** Creates a team. With an id, it edits that team instead. */
export const EditTeamScreen = ({ navigation, route: { params } }: Props) =>
  params?.id ? <EditTeam id={params.id} /> : <NewTeam navigation={navigation} />;
