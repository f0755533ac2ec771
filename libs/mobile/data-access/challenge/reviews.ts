import { DAILY_ACTIONS_API, DAILY_REVIEW_API, documents, push, Timestamp } from '@sylva/platform';
import type { Timestamp as Time } from '@sylva/types';
import { DATE_FORMAT, MINUTE, startOfToday } from '@sylva/util';
import { queryOptions, skipToken } from '@tanstack/react-query';
import dayjs from 'dayjs';
import { updateProfile, updateProfileLater } from '../profile/user-records';
import { ask } from '../server/backend';
import { insist } from '../server/insist';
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
export const withAmount = <Reward extends { amount?: number }>(reward: Reward) => ({
  ...reward,
  amount: reward.amount ?? 0,
});

/** Sends the day's answer. Counts it in the profile only after the backend has accepted it, so a retry counts once. */
export async function fetchDailyReview({ habit, review, customer }: Answer): Promise<ReviewReward> {
  const sentAt = Date.now();
  const body = { habit, review, impact: 0, isChallengeHabit: true, isLastHabit: true, customer };
  const send = () => {
    // The phone may have slept since. Sent now, the answer would count for another day.
    if (sentAt < startOfToday()) throw new Error('The day of this review is over');
    return ask(DAILY_REVIEW_API, body);
  };
  const answer = await insist(send, 1);
  const reward = withAmount(answer.json<ReviewReward>());
  queryClient.setQueryData(lastAnswerQuery(habit).queryKey, sentAt);
  updateProfileLater({
    [`${habit}.count`]: documents.increment(1),
    [`${habit}.aggregateCounts`]: documents.increment(review),
    [`${habit}.lastReview`]: documents.serverTimestamp(),
  });
  push.setTags({ lastReview: dayjs(sentAt).format(DATE_FORMAT) });
  return reward;
}

interface TakenActions {
  habit: string;
  /** `impact` is the CO2 that the action saves, in grams. */
  actions: { id: string; impact: number }[];
}

export const fetchDailyActions = async ({ habit, actions }: TakenActions) =>
  withAmount((await ask(DAILY_ACTIONS_API, { habit, actions })).json<{ amount?: number }>());

interface Asked {
  /** Milliseconds. */
  from: number;
  habit: string;
  /** Without it, all reviews are returned. */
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

/** The first review since a day began, if any. Dropped soon, because no screen shows earlier days. */
export const todaysReviewsQuery = (habit: string | undefined, day: number) =>
  queryOptions({
    queryKey: [TODAY, habit, day],
    queryFn: habit ? () => getReviews({ from: day, habit, limit: 1 }) : skipToken,
    gcTime: 10 * MINUTE,
  });

/** When this device last sent an answer, in milliseconds. The queries for reviews may not know that answer yet. */
export const lastAnswerQuery = (habit: string | undefined) =>
  queryOptions<number>({ queryKey: ['last-answer-sent', habit], queryFn: skipToken });

const sinceStart = (name: string, limit?: number) => (habit: string | undefined, start: Time | undefined) =>
  queryOptions({
    queryKey: [name, habit, start?.toMillis()],
    queryFn: habit && start ? () => getReviews({ from: start.toMillis(), habit, limit }) : skipToken,
  });

/** The first review of the running challenge, if any. */
export const challengeReviewsQuery = sinceStart(CHALLENGE, 1);

/** All reviews of the running challenge, for the streak. Refetched after every new review. */
export const streakReviewsQuery = sinceStart(STREAK);

/** Refetches the reviews that the streak is counted from. */
export const refreshStreak = () => awaitBriefly(makeStale([STREAK]));

/** Refetches today's review and the challenge's first one, even if no open screen shows them. */
export const refreshReviews = () =>
  awaitBriefly(
    queryClient.invalidateQueries({
      predicate: (query) => [TODAY, CHALLENGE].includes(query.queryKey[0] as string) && canRefetch(query),
      refetchType: 'all',
    }),
  );

/** Stores the streak in the profile, and as a tag of the push service. */
export async function saveStreak(streak: number): Promise<void> {
  await forUser(updateProfile({ streak }));
  push.setTags({ streak: String(streak) });
}
