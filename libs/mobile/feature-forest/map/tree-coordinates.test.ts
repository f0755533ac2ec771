/*
 * Checks how plantings become trees on the map: how many each one yields, where they stand and
 * which come first. The helpers build plantings and lay them out around Kenya at longitude 36 and
 * latitude -1.
 */
import type { Seedling } from '@sylva/data-access';
import { HaldenProject, type Timestamp, ZuzeProject } from '@sylva/types';
import { selectTreeCoordinatesPerProject } from './tree-coordinates';

const { kenya, nepal } = ZuzeProject;
const timestamp = { toDate: () => new Date() } as Timestamp;

/**
 * Amounts are negative, because a planting spends seedlings.
 */
const planting = (id: string, amount: number, cost?: number, offsetProject = kenya): Seedling => ({
  id,
  uid: 'u1',
  amount,
  cost,
  offsetProject,
  timestamp,
});

/**
 * Only Kenya has a position here, so a planting in another project adds no tree.
 */
const kenyasTrees = (...plantings: Seedling[]) =>
  selectTreeCoordinatesPerProject(plantings, { [kenya]: [36, -1] })[kenya]!;

it.each([
  ['a tree for each cost', planting('p', -30, 10), 3],
  ['one more for what is left over', planting('p', -5, 2), 3],
  ['one tree when nobody knows the cost', planting('p', -5), 1],
  ['no tree of a project without a place', planting('p', -5, 1, nepal), 0],
])('plants %s', (_what, record, trees) => {
  // 30 seedlings at a cost of 10 make 3 trees. 5 at a cost of 2 make 2.5, which is rounded up to
  // 3.
  expect(kenyasTrees(record)).toHaveLength(trees);
});

it('lays trees out around the place, clockwise from the north-east', () => {
  const trees = kenyasTrees(planting('p', -8, 1));
  // Latitude comes first here, unlike in a position. Adding 0 turns the -0 that a tiny negative
  // rest rounds to into 0, as `toEqual` tells the two apart.
  const offsets = trees.map(({ center: [longitude, latitude] }) =>
    [latitude + 1, longitude - 36].map((degrees) => Number(degrees.toFixed(5)) + 0),
  );
  // The middle, the six cells of the first ring, then the first cell of the second ring, two rows
  // up.
  expect(offsets).toEqual([
    [0, 0],
    [0.126, 0.10912],
    [0, 0.21824],
    [-0.126, 0.10912],
    [-0.126, -0.10912],
    [0, -0.21824],
    [0.126, -0.10912],
    [0.252, 0.21824],
  ]);
});

it('puts the largest planting in the middle, in whatever order they come', () => {
  // The amounts -30 and -20 sort in ascending order, so the three large trees take the innermost
  // cells.
  const trees = kenyasTrees(planting('small', -20, 10), planting('large', -30, 10));
  expect(trees.map(({ id }) => id)).toEqual(['large', 'large', 'large', 'small', 'small']);
});

it('gives each of very many trees a place of its own', () => {
  const trees = kenyasTrees(planting('p', -12_500, 1));
  expect(new Set(trees.map(({ center }) => center.map((degrees) => degrees.toFixed(3)).join())).size).toBe(
    12_500,
  );
});

it('plants closer together at a smaller scale', () => {
  const island = HaldenProject.ruegen1;
  const records = [planting('p', -2, 1), { ...planting('q', -2, 1), offsetProject: island }];
  // The first tree stands on the place itself, so the second shows the scaled distance.
  const [, tree] = selectTreeCoordinatesPerProject(records, { [island]: [13, 54] }, 1 / 64)[island]!;
  expect(tree!.center[1] - 54).toBeCloseTo(0.126 / 64);
});
