/*
 * Checks that a planting whose answer was lost is not repeated, and that a new one is not mistaken
 * for a repetition. `loseAnswers` makes the local cloud record a planting and then fail the
 * request, while `planted` counts the requests that got that far. The cases differ in what happens
 * between two equal plantings: a restart, a refusal, a change of the clock or a planting from
 * another device.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { ZuzeProject } from '@sylva/types';
import { MINUTE } from '@sylva/util';
import { persistQueryClient } from '@tanstack/react-query-persist-client';
import { Refusal } from '../../../../local-cloud/cloud';
import { until } from '../../platform/test-device';
import { withApp } from '../test-app';

const PLANTING = '/tasks/plantTrees';
const LIST = 'seedlings';

/**
 * `p0` equals the planting under test, so counting starts at 1 and not at 0. `p1` belongs to
 * somebody else and must not count.
 */
const my = withApp({
  world: {
    accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
    documents: {
      'users/mira': { customer: 'birch' },
      'seedlings/p0': { uid: 'mira', amount: -25, offsetProject: 'KENYA' },
      'seedlings/p1': { uid: 'jonas', amount: -25, offsetProject: 'KENYA' },
    },
  },
  uid: 'mira',
});

/** How often the backend has planted since the last call of `loseAnswers`. */
let planted: number;

const addPlanting = () =>
  my.cloud.documents.set(`seedlings/${randomUUID()}`, { uid: 'mira', amount: -25, offsetProject: 'KENYA' });

/** The backend plants, but its answer is lost. */
function loseAnswers(meanwhile: () => unknown = () => {}) {
  planted = 0;
  // The record is added before the error is thrown, so a count after the failure finds one more.
  my.cloud.mayFail = async (...names) => {
    if (!names.includes(PLANTING)) return;
    planted += 1;
    addPlanting();
    await meanwhile();
    throw new Refusal(408);
  };
}

async function keepRecords() {
  const { queryClient, persistOptions } = my.app.data;
  // The second element is the promise of the restored cache; planting before it settles could miss
  // a kept count.
  await persistQueryClient({ queryClient, ...persistOptions })[1];
}

function plant() {
  const { queryClient, plantSeedlingsMutation } = my.app.data;
  const planting = queryClient.getMutationCache().build(queryClient, plantSeedlingsMutation);
  return planting.execute({ project: ZuzeProject.kenya, amount: 25 });
}

it('counts a planting as done when only its answer was lost, and plants again the next time', async () => {
  loseAnswers();
  await plant();
  expect(planted).toBe(1);
  await plant();
  expect(planted).toBe(2);
});

it('does not plant again when only the next try can tell that the first went through', async () => {
  await keepRecords();
  // The list fails only after planting, so the first count succeeds and is kept, but the second
  // cannot settle the result.
  loseAnswers(() => my.refuse(LIST, 403));
  await expect(plant()).rejects.toThrow();
  await until(() => my.device.stored.get('records')?.includes('begun-planting'));

  await my.start();
  await keepRecords();
  loseAnswers();
  // The kept count is 1 and the list now has 2, so this returns without a request and drops the
  // count. The next call therefore plants.
  await plant();
  expect(planted).toBe(0);
  await plant();
  expect(planted).toBe(1);
});

it('plants nothing as long as earlier plantings cannot be counted', async () => {
  loseAnswers();
  const accept = my.refuse(LIST, 403);
  await expect(plant()).rejects.toThrow();
  accept();
  // Leaves time for a late request to show up, now that the list answers again.
  await wait(50);
  expect(planted).toBe(0);
});

it.each<[string, () => Promise<unknown>]>([
  [
    'the app was restarted while an equal one was under way',
    async () => {
      // The answer never comes, so no failure is handled and no count is kept.
      loseAnswers(() => new Promise(() => {}));
      plant().catch(() => {});
      await until(() => planted);
      // The records are written once a second.
      await wait(1200);
      await my.start();
      await keepRecords();
    },
  ],
  [
    'the backend refused one, and another device has done the same since',
    async () => {
      // A refusal keeps no count, so the other device's planting cannot pass for this one.
      const accept = my.refuse(PLANTING, 400);
      await expect(plant()).rejects.toThrow('400');
      accept();
      addPlanting();
    },
  ],
  ...([11, -11] as const).map((minutes): [string, () => Promise<unknown>] => [
    `one failed ${minutes} minutes ago by the device’s clock, and another device has done the same since`,
    async () => {
      // A 500 leaves the result open and the count is kept. Only its age, 11 minutes against a
      // limit of 10, tells the attempts apart; -11 stands for a clock that was set back.
      const accept = my.refuse(PLANTING, 500);
      await expect(plant()).rejects.toThrow('500');
      accept();
      addPlanting();
      const now = Date.now();
      jest.spyOn(Date, 'now').mockImplementation(() => now + minutes * MINUTE);
    },
  ]),
])('plants although %s', async (_when, prepare) => {
  await keepRecords();
  await prepare();
  loseAnswers();
  await plant();
  expect(planted).toBe(1);
  jest.restoreAllMocks();
});
