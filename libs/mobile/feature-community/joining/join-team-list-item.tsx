import { useNavigation } from '@react-navigation/native';
import { groupQuery } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { Button, ListItem } from '@sylva/ui-kit';
import { generateRandomName } from '@sylva/util';
import { useQuery } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  /** The team's. */
  id: string;
  style?: StyleProp<ViewStyle>;
}

/** A team that somebody may join. */
export function JoinTeamListItem({ id, style }: Props) {
  const { t } = useTranslation('community');
  const navigation = useNavigation();
  const { data: team } = useQuery(groupQuery(id));
  if (!team) return <ListItem isLoading style={style} />;
  return (
    <ListItem
      icon={<ListItem.Avatar name={id} picture={team.image} />}
      title={team.name || generateRandomName(id)}
      right={
        <Button
          state={team.isLocked ? 'disabled' : 'enabled'}
          onPress={() => navigation.navigate(ScreenName.joinTeamOverview, { teamId: id })}
          style={own.join}
        >
          {t('team.join-team.action')}
        </Button>
      }
      style={style}
    />
  );
}

const own = StyleSheet.create({ join: { marginRight: 0 } });
