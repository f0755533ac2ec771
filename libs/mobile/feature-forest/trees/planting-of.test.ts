/*
 * Checks the figures that `plantingOf` derives from one record at different times. The present is
 * passed in, so the results do not depend on the day of the run.
 */
import type { Timestamp } from '@sylva/types';
import dayjs from 'dayjs';
import { plantingOf } from './planting-of';

const planted = new Date('2025-03-01T12:00:00+01:00');
/**
 * Has just the two methods that `plantingOf` and `stageOf` call, hence the cast.
 */
const timestamp = { toDate: () => planted, toMillis: () => planted.getTime() } as Timestamp;
/**
 * The amount is negative because planting spends seedlings: 30 spent at 10 a tree make 3 trees.
 */
const planting = { id: 'p1', uid: 'u1', amount: -30, cost: 10, timestamp };

it.each([
  ['of today', '2025-03-01T13:00:00+01:00', {}, { trees: 3, stage: 1, age: 0 }],
  ['of today, by a clock that is behind', '2025-02-27T12:00:00+01:00', {}, { stage: 1, age: 0 }],
  ['of yesterday', '2025-03-02T12:00:00+01:00', {}, { age: 1 }],
  ['of last month', '2025-04-10T13:00:00+02:00', {}, { stage: 2, age: 40 }],
  // Summer time has begun: a minute is still missing to 40 whole days.
  ['across the change of clocks', '2025-04-10T12:59:00+02:00', {}, { age: 39 }],
  ['of last year', '2026-03-01T12:00:00+01:00', {}, { stage: 4 }],
  ['without a cost', '2025-03-01T13:00:00+01:00', { cost: undefined }, { trees: 30 }],
])('describes a planting %s', (_when, now, changes, description) => {
  // Compares only the fields that a row lists.
  expect(plantingOf({ ...planting, ...changes }, dayjs(now))).toMatchObject(description);
});
