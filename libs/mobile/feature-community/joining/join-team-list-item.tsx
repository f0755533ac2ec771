import { useNavigation } from '@react-navigation/native';
import { groupQuery } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import type { Group } from '@sylva/types';
import { Button, ListItem } from '@sylva/ui-kit';
import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { nameOf } from '../name-of';

/** A row with a team that the user can join. */
export function JoinTeamListItem({ team }: { team: Group }) {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const name = nameOf(team);
  const open = () => {
    // The next screen can then show the team at once.
    queryClient.setQueryData(groupQuery(team.id).queryKey, team);
    navigation.navigate(ScreenName.joinTeamOverview, { teamId: team.id });
  };
  return (
    <ListItem
      icon={<ListItem.Avatar name={team.id} picture={team.image} />}
      title={name}
      right={
        <Button
          aria-label={`${t('team.join-team.action')}: ${name}`}
          state={team.isLocked ? 'disabled' : 'enabled'}
          onPress={open}
          style={own.join}
          textWrapperStyle={own.label}
        >
          {t('team.join-team.action')}
        </Button>
      }
    />
  );
}

const own = StyleSheet.create({
  // In some languages it is a long word, and the name needs room too.
  join: { margin: 0, minWidth: 80, maxWidth: '45%' },
  label: { paddingHorizontal: 8 },
});
