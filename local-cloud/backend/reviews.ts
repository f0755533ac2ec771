import { randomUUID } from 'node:crypto';
import { getUtcOffset } from '@sylva/util';
import { type Account, type Cloud, Refusal } from '../cloud';
import { companyOf, currentGroupsOf, userWith } from './groups';
import { welcomeAmount } from './projects';
import { rewardFor } from './rewards';
import { earn } from './seedlings';
import { dayOf, streakOn } from './streak';

interface Reward {
  amount: number;
  isWelcomeReward: boolean;
}

interface Review extends Partial<Reward> {
  habit: string;
  timestamp: Date;
  /** The user's local day at that time. It is stored because people travel and summer time begins and ends. */
  day?: number;
  /** What the day's actions earned. */
  actionsAmount?: number;
}

/**
 * All reviews of the user. Those without a `day` get one from their time and the user's present time zone. After a
 * flight over the date line the same day may come twice, so a review is today's only if its time is, too.
 */
function reviewsOf(cloud: Cloud, uid: string) {
  const timeZone = userWith(cloud, uid)?.timeZone;
  const now = cloud.now();
  // The profile has the offset of the next morning, and the clocks may change overnight. If that is also this machine's
  // offset then, its time zone is taken for the user's.
  const isHere = timeZone === getUtcOffset(now);
  const localDay = (time: Date) => dayOf(time, isHere ? -time.getTimezoneOffset() : timeZone);
  const reviews = cloud.documents
    .find<Review>('reviews', ['uid', '==', uid])
    .map(({ path, data }) => ({ path, day: localDay(data.timestamp), ...data }));
  const today = localDay(now);
  const todays = reviews.filter(({ day, timestamp }) => day === today && localDay(timestamp) === today);
  return { reviews, today, todays };
}

/** What a review earns now. Only the first review of a day earns anything, whichever challenge it is for. */
function nextReward(cloud: Cloud, uid: string, habit: string): Reward {
  const { reviews, today, todays } = reviewsOf(cloud, uid);
  if (todays.length) return { amount: 0, isWelcomeReward: false };
  const user = userWith(cloud, uid);
  const company = companyOf(cloud, user?.customer);
  const start = company?.teamChallenge?.startTimestamp ?? new Date(0);
  const days = reviews.flatMap((each) => (each.habit === habit && each.timestamp >= start ? each.day : []));
  const isWelcomeReward = !user?.seedlingsEarned;
  const amount = isWelcomeReward
    ? welcomeAmount(cloud, user?.customer)
    : rewardFor(streakOn(today, [today, ...days]), company?.theme?.id);
  return { amount: cloud.state.rewards?.review ?? amount, isWelcomeReward };
}

function addReview(cloud: Cloud, uid: string, habit: string, review: unknown): Reward {
  const reward = nextReward(cloud, uid, habit);
  const timestamp = cloud.now();
  const { today: day } = reviewsOf(cloud, uid);
  cloud.documents.set(`reviews/${randomUUID()}`, { uid, habit, review, timestamp, day, ...reward });
  earn(cloud, uid, reward.amount, { isWelcomeReward: reward.isWelcomeReward });
  for (const { path, data } of currentGroupsOf(cloud, uid))
    if (data.type !== 'team')
      cloud.documents.update(path, { 'reviews.totalReviews': (data.reviews?.totalReviews ?? 0) + 1 });
  return reward;
}

/** Stores the day's review. If our answer gets lost, the app sends the review again and gets the same answer. */
export function dailyReview(cloud: Cloud, { uid }: Account, { habit, review }: Record<string, unknown>) {
  if (typeof habit !== 'string') throw new Refusal(400, 'Which habit?');
  const known = reviewsOf(cloud, uid).todays.find((each) => each.habit === habit);
  const { amount = 0, isWelcomeReward = false } = known ?? addReview(cloud, uid, habit, review);
  const { name } = companyOf(cloud, userWith(cloud, uid)?.customer) ?? {};
  return { name, amount, isWelcomeReward };
}

/** Rewards the actions of a review, once. It may be yesterday's, as some users choose the actions after midnight. */
export function dailyActions(cloud: Cloud, { uid }: Account, { habit, actions }: Record<string, unknown>) {
  const { reviews, today } = reviewsOf(cloud, uid);
  const [review] = reviews
    .filter((each) => each.habit === habit && each.day >= today - 1)
    .toSorted((one, other) => other.timestamp.getTime() - one.timestamp.getTime());
  if (!review || !Array.isArray(actions) || !actions.length) throw new Refusal(400, 'Nothing to reward');
  if (review.actionsAmount !== undefined) return { amount: review.actionsAmount };
  const amount = cloud.state.rewards?.actions ?? 1;
  cloud.documents.update(review.path, { actions, actionsAmount: amount });
  earn(cloud, uid, amount);
  return { amount };
}
