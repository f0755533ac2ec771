import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { type Routes, ScreenName } from '@sylva/navigation';
import { EditTeam } from './edit-team';
import { TeamForm } from './team-form';
import { useCreateTeam } from './use-create-team';
import { useTeamForm } from './use-team-form';

type Props = NativeStackScreenProps<Routes, ScreenName.editTeam>;

function NewTeam({ navigation }: Pick<Props, 'navigation'>) {
  const form = useTeamForm(useCreateTeam());
  const openTeam = () =>
    navigation.popTo(ScreenName.mainBottomTabs, {
      screen: ScreenName.communityTopTabs,
      params: { screen: ScreenName.team },
    });
  return <TeamForm form={form} onDone={openTeam} />;
}

/** Makes a new team, or with an id changes that one. */
export const EditTeamScreen = ({ navigation, route: { params } }: Props) =>
  params?.id ? <EditTeam id={params.id} /> : <NewTeam navigation={navigation} />;
