/*
 * Draws a card for each key figure of a project. The planted total, the unit setting and the
 * number writer go into `figureTexts`, and the texts that come back fill the cards.
 */
import { type ProjectFigure, totalPlantedQuery, usesMetricSystemState, useTheme } from '@sylva/data-access';
import { useWriting } from '@sylva/i18n';
import type { ProjectId } from '@sylva/types';
import { KPICard, SyTrans } from '@sylva/ui-kit';
import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { figureTexts } from './figure-texts';
import { useForestText } from '../use-forest-text';

interface Props {
  project: ProjectId;
  figures: ProjectFigure[];
}

/** What everybody together has reached in a project, two figures in a row. */
export function ProjectFigures({ project, figures }: Props) {
  const text = useForestText();
  const { writeFigure } = useWriting();
  const { kpiCard: backgroundColor } = useTheme().colors;
  const usesMetricSystem = useAtomValue(usesMetricSystemState);
  const { data: totals } = useQuery(totalPlantedQuery);
  // While the totals load, the figures are worked out from 0 and change once the query has an
  // answer.
  const planted = totals?.[project] ?? 0;
  return (
    <View style={own.figures}>
      {figures.map((figure) => {
        // The subtitle holds line breaks such as "Carbon<br>Captured", so it goes through
        // `SyTrans` rather than being drawn as it is. The `uid` is the card's key and must be
        // unique within the project.
        const { title, subtitle } = figureTexts(figure, planted, usesMetricSystem, text, writeFigure);
        return (
          <KPICard
            key={figure.uid}
            icon={{ uri: figure.image?.data?.attributes.url }}
            title={title}
            subtitle={<SyTrans i18nKey={subtitle} />}
            style={[own.card, { backgroundColor }]}
          />
        );
      })}
    </View>
  );
}

/**
 * Two cards take 97.6% of a row, and the remaining 2.4% becomes the gap between them. A third card
 * wraps.
 */
const own = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 8 },
  card: { width: '48.8%' },
});
