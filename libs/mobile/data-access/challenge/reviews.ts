import { DAILY_ACTIONS_API, DAILY_REVIEW_API, documents, push, Timestamp } from '@sylva/platform';
import type { Timestamp as Time } from '@sylva/types';
import { DATE_FORMAT, MINUTE } from '@sylva/util';
import { queryOptions, skipToken } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { updateProfile, updateProfileLater } from '../profile/user-records';
import { ask } from '../server/backend';
import { awaitBriefly, canRefetch, makeStale, queryClient } from '../server/query-client';
import { readPages } from '../server/records';
import { forUser, getUser } from '../server/user';

/** One day's answer to the question of a challenge. */
export interface Review {
  uid: string;
  habit: string;
  timestamp: Time;
}

interface Answer {
  habit: string;
  /** 0 for a Yes, 4 for a No. */
  review: number;
  customer?: string;
}

/** What a review earned. */
export interface ReviewReward {
  /** The company's. */
  name: string;
  amount: number;
  isWelcomeReward?: boolean;
}

/** The backend may leave out an amount of 0. */
const withAmount = <Reward extends { amount?: number | null }>(reward: Reward) => ({
  ...reward,
  amount: reward.amount ?? 0,
});

/** The day that it is where this device is. A review is asked for on each. */
export const today = () => dayjs().format(DATE_FORMAT);

/** Sends the day's answer. The profile counts it only once it has been accepted, so an answer sent twice counts once. */
export async function fetchDailyReview({ habit, review, customer }: Answer): Promise<ReviewReward> {
  const day = today();
  const answer = await ask(DAILY_REVIEW_API, {
    habit,
    review,
    impact: 0,
    isChallengeHabit: true,
    isLastHabit: true,
    customer,
  });
  const reward = withAmount(answer.json<ReviewReward>());
  queryClient.setQueryData(lastAnswerQuery(habit).queryKey, day);
  updateProfileLater({
    [`${habit}.count`]: documents.increment(1),
    [`${habit}.aggregateCounts`]: documents.increment(review),
    [`${habit}.lastReview`]: documents.serverTimestamp(),
  });
  push.setTags({ lastReview: day });
  return reward;
}

interface TakenActions {
  habit: string;
  /** With the grams of CO2 that each saves. */
  actions: { id: string; impact: number }[];
}

export const fetchDailyActions = async ({ habit, actions }: TakenActions) =>
  withAmount((await ask(DAILY_ACTIONS_API, { habit, actions })).json<{ amount?: number }>());

interface Asked {
  /** Milliseconds. */
  from: number;
  habit: string;
  /** Without it all of them come. */
  limit?: number;
}

/** The signed-in user's reviews since a time, the oldest first. */
export const getReviews = async ({ from, habit, limit }: Asked): Promise<Review[]> =>
  readPages(['reviews'], {
    where: [
      ['uid', '==', getUser().uid],
      ['habit', '==', habit],
      ['timestamp', '>=', Timestamp.fromMillis(from)],
    ],
    order: { by: 'timestamp' },
    limit,
    size: 50,
  });

const TODAY = 'todays-reviews';
const CHALLENGE = 'challenge-reviews';
const STREAK = 'streak-reviews';

/** The first review since a day began, if any. Nobody comes back to the lists of former days. */
export const todaysReviewsQuery = (habit: string | undefined, day: string) =>
  queryOptions({
    queryKey: [TODAY, habit, day],
    queryFn: habit ? () => getReviews({ from: dayjs(day).valueOf(), habit, limit: 1 }) : skipToken,
    gcTime: 10 * MINUTE,
  });

/** The day on which this device last sent the user's answer, whatever the lists say. */
export const lastAnswerQuery = (habit: string | undefined) =>
  queryOptions<string>({ queryKey: ['last-answer', habit], queryFn: skipToken });

const sinceStart = (name: string, limit?: number) => (habit: string | undefined, start: Time | undefined) =>
  queryOptions({
    queryKey: [name, habit, start?.toMillis()],
    queryFn: habit && start ? () => getReviews({ from: start.toMillis(), habit, limit }) : skipToken,
  });

/** The first review of the running challenge, if any. */
export const challengeReviewsQuery = sinceStart(CHALLENGE, 1);

/** All of them, for the streak: this is fetched again after every review. */
export const streakReviewsQuery = sinceStart(STREAK);

/** Learns what a new review has made of the streak. */
export const refreshStreak = () => awaitBriefly(makeStale([STREAK]));

/** Learns what has been reviewed, for screens that are not there yet. */
export const refreshReviews = () =>
  awaitBriefly(
    queryClient.invalidateQueries({
      predicate: (query) => [TODAY, CHALLENGE].includes(query.queryKey[0] as string) && canRefetch(query),
      refetchType: 'all',
    }),
  );

/** Stores the streak, and has the push service know it too. */
export async function saveStreak(streak: number): Promise<void> {
  await forUser(updateProfile({ streak }));
  push.setTags({ streak: String(streak) });
}
