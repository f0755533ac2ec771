/*
 * Shows a team's picture and name above rows for its company, site, size and current challenge.
 * The team's record comes first, because the queries for site and challenge take their ids from
 * it; the company is the user's own. A row without a value drops out, so the card grows as the
 * answers arrive.
 */
import { groupQuery, teamChallengeOf, useChallenge, useMyCompany } from '@sylva/data-access';
import { Card, Heading, pictures, SyTrans, Text, useLowScreen } from '@sylva/ui-kit';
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

/**
 * The part of a query's result that `nameIn` reads, which lets company, site and challenge share
 * it.
 */
interface Named {
  isLoading: boolean;
  data: { name?: string } | null | undefined;
}

/** A name that is still loading shows as "…", to keep its row. */
const nameIn = ({ isLoading, data }: Named) => (isLoading ? '…' : data?.name);

/** What there is to know of a team before joining it. */
export function TeamOverviewCard({ teamId, style }: Props) {
  const { data: team } = useQuery(groupQuery(teamId));
  const site = useQuery(groupQuery(team?.site));
  const company = useMyCompany();
  const challenge = useChallenge(teamChallengeOf(team));
  // The picture is smaller on low screens, to leave room for the buttons.
  const { isLow, isLowest } = useLowScreen();
  // `isLowest` is tested first and wins over `isLow`. The radius of 80 in `own.picture` is at
  // least half of each of these sides, which keeps the picture round; a side above 160 would need
  // a larger radius.
  const side = isLowest ? 64 : isLow ? 100 : 160;
  return (
    <Card style={[own.card, isLow && own.denseCard, style]}>
      <Heading type="h1">{team?.name}</Heading>
      <Image
        source={team?.image ? { uri: team.image } : pictures.peopleOnTheirPhones}
        style={[own.picture, { width: side, height: side }]}
      />
      <View style={[own.rows, isLowest && own.denseRows]}>
        <Row title="Company" kpi={nameIn(company)} icon={pictures.buildingType} />
        <Row title="Site" kpi={nameIn(site)} icon={pictures.pin} />
        <Row title="Total Members" kpi={team?.members.length} icon={pictures.members} />
        <Row title="Current Challenge" kpi={nameIn(challenge)} icon={pictures.bullseye} />
      </View>
    </Card>
  );
}

interface RowProps {
  title: string;
  /**
   * An undefined value, an empty name and 0 all hide the row.
   */
  kpi: string | number | undefined;
  icon: ImageSourcePropType;
}

/**
 * The `!!` matters for a count of 0: a bare 0 would be rendered outside a `Text`, which React
 * Native does not allow. The title is both the end of the translation key and a value in the text.
 */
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
  card: { flexGrow: 0, alignSelf: 'stretch', paddingBottom: 40 },
  denseCard: { paddingTop: 16, paddingBottom: 16 },
  picture: { alignSelf: 'center', borderRadius: 80 },
  rows: { gap: 16, marginTop: 24 },
  denseRows: { gap: 8, marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  icon: { width: 22, height: 22 },
  text: { flex: 1, paddingBottom: 0 },
  title: { textAlign: 'left' },
});
