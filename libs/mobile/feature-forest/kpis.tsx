import {
  availableSeedlingsState,
  habitatsRestoredState,
  useOwnTrees,
  usesMetricSystemState,
  useTheme,
} from '@sylva/data-access';
import { CO2_PER_TREE_YEARLY } from '@sylva/footprint';
import { useWriting } from '@sylva/i18n';
import { isHabitat, type ProjectId, restoresHabitat } from '@sylva/types';
import { KPICard, pictures as kit, SyTrans } from '@sylva/ui-kit';
import { convertOffset, sum } from '@sylva/util';
import { useAtomValue } from 'jotai';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { pictures } from './assets';
import { carbonCapturedBy } from './carbon-captured';
import { useForestText } from './use-forest-text';
import { holdingsState, useProvider } from './use-provider';

interface Props {
  /** Without it the figures are those of all projects. */
  project?: ProjectId;
}

/** What the user has planted or restored, in three figures. */
export function KPIs({ project }: Props) {
  const { t } = useTranslation('forest');
  const { entry } = useProvider();
  const seedlings = useAtomValue(availableSeedlingsState);
  const isRestoring = project ? isHabitat(project) : restoresHabitat(entry?.uid);
  return (
    <View style={own.row}>
      {isRestoring ? <Habitat project={project} /> : <Trees project={project} />}
      <Figure
        icon={kit.seedling}
        title={seedlings}
        subtitle={
          <SyTrans
            t={t}
            i18nKey={isRestoring ? 'my-restoration.kpis.available_seedlings' : 'my-forest.kpis.seedlings'}
            count={seedlings}
          />
        }
      />
    </View>
  );
}

function Trees({ project }: Props) {
  const { t } = useTranslation('forest');
  const { writeFigure } = useWriting();
  const holdings = useAtomValue(holdingsState);
  const all = useOwnTrees();
  const trees = project ? holdings[project] : all;
  const { value, unit } = convertOffset(CO2_PER_TREE_YEARLY * trees, useAtomValue(usesMetricSystemState));
  return (
    <>
      <Figure
        icon={kit.tree}
        title={trees}
        subtitle={<SyTrans t={t} i18nKey="my-forest.kpis.trees-planted" count={trees} />}
      />
      <Figure
        icon={pictures.smoke}
        title={t(`my-forest.kpis.co2-removed-units-${unit}`, { CO2Removed: writeFigure(value) })}
        subtitle={<SyTrans t={t} i18nKey="my-forest.kpis.co2-removed-text" />}
      />
    </>
  );
}

/** Editors choose which figures these are, and how they look. */
function Habitat({ project }: Props) {
  const { writeFigure } = useWriting();
  const text = useForestText();
  const { entry, contents } = useProvider();
  const holdings = useAtomValue(holdingsState);
  const all = useAtomValue(habitatsRestoredState);

  const chosen = contents.find(({ uid }) => uid === project);
  const captured = project
    ? carbonCapturedBy(holdings[project], chosen)
    : sum(contents.map((one) => carbonCapturedBy(holdings[one.uid] ?? 0, one)));
  const { value, unit } = convertOffset(captured, true);
  const values = { carbonCaptured: writeFigure(value), habitatsRestored: project ? holdings[project] : all };

  const figures = (project ? chosen : entry)?.kpis ?? [];
  // The first is a weight, the second an area.
  return [unit, 'sq-m'].map((suffix, index) => {
    const { uid, image } = figures[index] ?? {};
    return (
      <Figure
        key={suffix}
        icon={{ uri: image?.data?.attributes.url }}
        title={text(`my-restoration.kpis.${uid}-${suffix}`, values)}
        subtitle={<SyTrans i18nKey={text(`my-restoration.kpis.${uid}`)} />}
      />
    );
  });
}

function Figure(props: ComponentProps<typeof KPICard>) {
  const { kpiCard: backgroundColor } = useTheme().colors;
  return <KPICard {...props} titleStyle={own.title} style={[own.card, { backgroundColor }]} />;
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  // Cards with fewer lines than their neighbours begin at the same height.
  card: { flex: 1, justifyContent: 'flex-start' },
  title: { textAlign: 'center' },
});
