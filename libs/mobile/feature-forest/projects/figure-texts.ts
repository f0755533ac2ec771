/*
 * Turns one key figure and the planted total into a title and a subtitle. The figure's `uid`
 * selects the calculation and the text keys, and in some cases a unit completes the key, so a new
 * unit needs a new text.
 */
import type { ProjectFigure } from '@sylva/data-access';
import { convertOffset } from '@sylva/util';
import { carbonCapturedBy } from '../carbon-captured';
import type { ForestText } from '../use-forest-text';

/** The texts of a project's key figure. `planted` is how many trees or square metres all users have there. */
export function figureTexts(
  figure: ProjectFigure,
  planted: number,
  usesMetricSystem: boolean,
  text: ForestText,
  writeFigure: (value: number) => string,
): { title: string; subtitle: string } {
  const { uid, unit } = figure;
  const factor = figure.calculation ?? 0;
  const look: ForestText = (key, values) => text(`project-details.kpis.${key}`, values);

  switch (uid) {
    case 'carbon-captured': {
      // Wraps the figure as an entry with a single one, so that `carbonCapturedBy` can serve here
      // as in the modal after planting.
      const captured = convertOffset(carbonCapturedBy(planted, { kpis: [figure] }), true);
      return {
        title: look(`carbon-captured-${captured.unit}`, { carbonCaptured: writeFigure(captured.value) }),
        subtitle: look('carbon-captured-text'),
      };
    }
    case 'co2-removed': {
      // 12,500 for each of 3 trees makes 37,500, shown as 37.5 kg or 75 lb.
      const removed = convertOffset(factor * planted, usesMetricSystem);
      return {
        title: look(`co2-removed-yearly-${removed.unit}`, { value: removed.value }),
        subtitle: look('removed-yearly-text'),
      };
    }
    case 'habitats-restored':
      return { title: look(uid, { habitatsRestored: planted }), subtitle: look('habitats-restored-text') };
    case 'biodiversity-restored':
      return {
        title: look(`${uid}-${unit}`, { value: factor * planted }),
        subtitle: look('biodiversity-restored-text'),
      };
    case 'planted-trees':
      // `count` selects the plural: 1 gives "Tree", 0 gives "Trees".
      return { title: String(planted), subtitle: look(uid, { count: planted }) };
    case 'planting-jobs':
      return { title: String(factor), subtitle: look('local-planting-jobs', { count: factor }) };
    default:
      // Figures without a case of their own show the bare factor, regardless of the planted total.
      return { title: look(uid, { kpi: writeFigure(factor) }), subtitle: look(`${uid}-text`) };
  }
}
