/*
 * Checks the lowest planting cost and whether a balance covers it, with providers built from bare
 * lists of costs.
 */
import type { ProjectId } from '@sylva/types';
import { canPlantWith, smallestCostOf } from './project-provider';

const provider = (uid: string, ...costs: (number | null | undefined)[]) =>
  ({
    id: 1,
    attributes: {
      uid,
      projects: {
        data: costs.map((cost, id) => ({ id, attributes: { uid: 'KENYA' as ProjectId, name: '', cost } })),
      },
    },
  }) as Parameters<typeof smallestCostOf>[0];

// `enough` is the smallest balance that can plant, Infinity if no project has a known cost. It
// differs from `smallest` for a free project: 0 seedlings are enough, while the lowest cost is
// given as 1.
it.each([
  ['several projects', provider('zuze', 40, 25), 25, 25],
  ['no provider yet', undefined, 1, Infinity],
  ['no project', provider('zuze'), 1, Infinity],
  ['a free project', provider('zuze', 0, 7), 1, 0],
  ['a project without a cost', provider('zuze', undefined), 1, Infinity],
  ['a project whose cost is not known yet', provider('zuze', null, 7), 7, 7],
])('knows what planting costs with %s', (_case, from, smallest, enough) => {
  expect(smallestCostOf(from)).toBe(smallest);
  expect(canPlantWith(enough - 1, from)).toBe(false);
  if (enough < Infinity) expect(canPlantWith(enough, from)).toBe(true);
});
