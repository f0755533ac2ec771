/*
 * Checks how `spendingOf` turns a balance, a cost and a choice into an amount and an action. Each
 * row names a case, the means that differ from the shared defaults, and the part of the result
 * that matters.
 */
import { HaldenProject, RspbProject, ZuzeProject } from '@sylva/types';
import { spendingOf } from './spending';

const { madagascar: project, haiti } = ZuzeProject;
/**
 * At 10 seedlings a tree, 25 give 20, and a choice of 20 with 15 left gives 10. Rows may override
 * the project, the cost and the sale.
 */
const inMadagascar = { project, cost: 10, isForSale: true };

it.each([
  ['all that is possible', { available: 25 }, { amount: 20, action: 'plant', isPossible: true }],
  ['what is chosen', { available: 25, chosen: 10 }, { amount: 10, isPossible: true }],
  ['nothing when nothing is chosen', { available: 25, chosen: 0 }, { amount: 0, isPossible: false }],
  ['no more than there is by now', { available: 15, chosen: 20 }, { amount: 10, isPossible: true }],
  ['single seedlings where they are enough', { available: 7, cost: 1 }, { amount: 7, isPossible: true }],
  ['nothing in a closed project', { available: 25, project: haiti }, { action: 'plant', isPossible: false }],
  ['nothing with too few', { available: 9 }, { amount: 0, isShort: true, action: 'buy', isPossible: true }],
  ['nothing without any', { available: 0, cost: 1 }, { amount: 0, action: 'buy', isPossible: true }],
  [
    'nothing with too few where none are for sale',
    { available: 9, project: RspbProject.loch_leven, isForSale: false },
    { action: 'earn', isPossible: true },
  ],
  [
    'nothing once a planting has left too few for the chosen amount',
    { available: 5, chosen: 20, project: HaldenProject.ruegen1 },
    { amount: 0, action: 'buy' },
  ],
  ['nothing bought for a closed project', { available: 0, project: haiti }, { isPossible: false }],
])('spends %s', (_what, means, spending) => {
  // `toMatchObject` compares the listed fields alone, so a row can leave out the others.
  expect(spendingOf({ ...inMadagascar, ...means })).toMatchObject(spending);
});
