import { groupQuery, teamChallengeOf, useChallenge, useMyCompany } from '@sylva/data-access';
import { Card, Heading, pictures, SyTrans, Text } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface Props {
  teamId: string;
  style?: StyleProp<ViewStyle>;
}

/** What there is to know of a team before joining it. */
export function TeamOverviewCard({ teamId, style }: Props) {
  const { data: team } = useQuery(groupQuery(teamId));
  const { data: site } = useQuery(groupQuery(team?.site));
  const { data: company } = useMyCompany();
  const { data: challenge } = useChallenge(teamChallengeOf(team));
  return (
    <Card style={[own.card, style]}>
      <Heading type="h1">{team?.name}</Heading>
      <Image source={team?.image ? { uri: team.image } : pictures.peopleOnTheirPhones} style={own.picture} />
      <Row title="Company" kpi={company?.name} icon={pictures.buildingType} />
      <Row title="Site" kpi={site?.name} icon={pictures.pin} />
      <Row title="Total Members" kpi={team?.members.length} icon={pictures.members} />
      <Row title="Current Challenge" kpi={challenge?.name} icon={pictures.bullseye} />
    </Card>
  );
}

interface RowProps {
  title: string;
  kpi: string | number | undefined;
  icon: ImageSourcePropType;
}

const Row = ({ title, kpi, icon }: RowProps) =>
  !!kpi && (
    <View style={own.row}>
      <Image source={icon} style={own.icon} />
      <Text type="p" style={own.text}>
        <SyTrans
          i18nKey={`teamOverview.${title}`}
          defaults="<heading>{{title}}</heading> - {{kpi}}"
          values={{ title, kpi }}
          components={{ heading: <Heading type="h4" style={own.title} /> }}
        />
      </Text>
    </View>
  );

const own = StyleSheet.create({
  card: { flexGrow: 0, alignSelf: 'stretch' },
  picture: { alignSelf: 'center', width: 160, height: 160, marginBottom: 24, borderRadius: 80 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginBottom: 16 },
  icon: { width: 22, height: 22 },
  text: { flex: 1, paddingBottom: 0 },
  title: { textAlign: 'left' },
});
