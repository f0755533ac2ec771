/*
 * Checks that an answer meant for one user has no effect on the next. The backend holds the
 * request back until Jonas has replaced Mira, then answers; the call must stay unsettled, and
 * Jonas signed in with his record unchanged.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { until } from '../../platform/test-device';
import { type Data, withApp } from '../test-app';

const HABIT = 'climateLunch';
const jonas = { customer: 'birch', streak: 2 };

const my = withApp({
  world: {
    accounts: ['mira', 'jonas'].map((uid) => ({ uid, email: `${uid}@birch.example` })),
    documents: { 'users/mira': { customer: 'birch' }, 'users/jonas': jonas },
  },
  uid: 'mira',
});

it.each<[string, string, (data: Data) => Promise<unknown>]>([
  [
    'a review',
    '/tasks/dailyReview',
    ({ fetchDailyReview }) => fetchDailyReview({ habit: HABIT, review: 0, customer: 'birch' }),
  ],
  ['the end of an account', '/tasks/deleteUser', ({ deleteAccount }) => deleteAccount()],
])('ignores the answer to %s when another user has signed in meanwhile', async (_what, path, ask) => {
  let isAsked = false;
  let answer = () => {};
  my.cloud.mayFail = async (...names) => {
    if (!names.includes(path)) return;
    isAsked = true;
    // The executor runs at once, so `answer` is set before `until` can see `isAsked`.
    await new Promise<void>((resolve) => (answer = resolve));
  };
  const isOver = jest.fn();
  ask(my.app.data).then(isOver, isOver);
  await until(() => isAsked);
  await my.signIn('jonas');
  answer();
  // A promise that never settles cannot be awaited, so the test gives a late reaction time to
  // show.
  await wait(500);
  expect(isOver).not.toHaveBeenCalled();
  expect(my.app.data.getUser().uid).toBe('jonas');
  expect(my.cloud.documents.get('users/jonas')).toEqual(jonas);
});
