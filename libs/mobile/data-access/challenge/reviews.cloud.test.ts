/*
 * Runs the functions for reviews against a simulated cloud, from sending an answer to the counters
 * in the profile and the cached lists. The tests replace single answers of the backend to see what
 * a failure leaves behind. Counters are written without the answer waiting for them, so the tests
 * poll for them.
 */
import type { HabitReviews } from '@sylva/types';
import { startOfToday } from '@sylva/util';
import { until } from '../../platform/test-device';
import { withApp } from '../test-app';

const HABIT = 'climateLunch';
const YES = 0;
const NO = 4;
const world = {
  accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
  documents: {
    'users/mira': { customer: 'birch', streak: 3 },
    'groups/birch': { id: 'birch', type: 'mainGroup', customer: 'birch', name: 'Birch', members: ['mira'] },
  },
};

const my = withApp({ world, uid: 'mira' });

const answer = (review: number) => my.app.data.fetchDailyReview({ habit: HABIT, review, customer: 'birch' });

/**
 * `fetchDailyReview` does not await the update of the profile, so the counters may arrive after
 * the answer.
 */
async function counted(count: number) {
  const counters = () => my.cloud.documents.get<Record<string, HabitReviews>>('users/mira')?.[HABIT];
  await until(() => counters()?.count === count);
  return counters();
}

it('counts an answer once, however often it had to be sent', async () => {
  const endFailure = my.refuse('/tasks/dailyReview', 500, 'Try later');
  await expect(answer(NO)).rejects.toThrow('500: Try later');
  endFailure();
  const endNonsense = my.refuse('/tasks/dailyReview', 200, 'Not what was asked for');
  await expect(answer(NO)).rejects.toThrow();
  endNonsense();
  // Taken before the spy replaces it, or the mock would call itself.
  const { fetch } = global;
  const lost = jest.spyOn(global, 'fetch').mockImplementation(async (...request) => {
    // The request does reach the backend and only its response is lost. The retry therefore sends
    // a review that is already stored.
    const response = await fetch(...request);
    if (!String(request[0]).endsWith('/tasks/dailyReview')) return response;
    // Restored before the error, so that the retry uses the real `fetch`.
    lost.mockRestore();
    throw new TypeError('The connection was lost');
  });
  expect(await answer(NO)).toMatchObject({ name: 'Birch', amount: expect.any(Number) });
  // Four requests were made for this answer, but only the last got as far as the counting: one
  // review, and 4 for the No.
  expect(await counted(1)).toEqual({ count: 1, aggregateCounts: 4, lastReview: expect.any(Date) });
  expect(my.cloud.documents.find('reviews')).toHaveLength(1);
  await answer(YES);
  // A Yes adds 0, so the count rises to 2 while the sum stays 4.
  expect(await counted(2)).toMatchObject({ aggregateCounts: 4 });
  // The counters are written by paths such as `climateLunch.count`, which must leave the other
  // fields of the profile alone.
  expect(my.cloud.documents.get('users/mira')).toMatchObject({ streak: 3 });
});

it('reads an answer without an amount as 0 seedlings', async () => {
  my.refuse('/tasks/dailyReview', 200, { name: 'Birch' });
  expect(await answer(YES)).toEqual({ name: 'Birch', amount: 0 });
  // `withAmount` has to turn null into 0 as well as a missing amount.
  my.refuse('/tasks/dailyActions', 200, { amount: null });
  expect(await my.app.data.fetchDailyActions({ habit: HABIT, actions: [] })).toEqual({ amount: 0 });
  my.refuse('/tasks/welcomeReward', 200, {});
  expect(await my.app.data.fetchWelcomeReward('birch')).toEqual({ amount: 0 });
});

it('does not make the user answer again when only the counting fails', async () => {
  const refusal = jest.spyOn(console, 'warn').mockImplementation();
  my.refuse('users', 403);
  expect(await answer(YES)).toMatchObject({ name: 'Birch' });
  // The refused update goes on after the answer is there. Its warning shows that it has ended.
  await until(() => refusal.mock.calls.length);
});

it('reads long lists page by page, the oldest first', async () => {
  const { documents } = my.cloud;
  const day = (index: number) => new Date(Date.UTC(2025, 0, index));
  // 200 reviews fill four pages of 50 exactly, so no shorter page marks the end. The ids sort
  // differently as text, "10" before "2", so only the timestamps give the expected order.
  for (let index = 1; index <= 200; index++)
    documents.set(`reviews/${index}`, { uid: 'mira', habit: HABIT, timestamp: day(index) });
  const { getReviews } = my.app.data;
  const all = await getReviews({ from: 0, habit: HABIT });
  expect(all.map(({ timestamp }) => timestamp.toDate())).toEqual(
    Array.from({ length: 200 }, (_, index) => day(index + 1)),
  );
  expect(await getReviews({ from: 0, habit: HABIT, limit: 1 })).toHaveLength(1);
});

it('does not wait for the lists of a former challenge, which the device still remembers', async () => {
  const { queryClient, refreshReviews, todaysReviewsQuery } = my.app.data;
  const list = todaysReviewsQuery(HABIT, startOfToday());
  // This entry has data but no query function. Its key begins like that of today's reviews, so in
  // `refreshReviews` only `canRefetch` can keep it out.
  queryClient.setQueryData(['todays-reviews', 'lightsOff'], []);
  await queryClient.fetchQuery(list);
  await answer(YES);
  const start = Date.now();
  await refreshReviews();
  expect(Date.now() - start).toBeLessThan(1000);
  // No screen observes this query here. Without `refetchType: 'all'` it would only be marked as
  // stale and keep its old list.
  expect(queryClient.getQueryData(list.queryKey)).toHaveLength(1);
});
