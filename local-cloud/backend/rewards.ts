import { type Account, type Cloud, type ContentEntry, Refusal } from '../cloud';
import { companyOf, groupsOf, userWith } from './groups';
import { lowestCost } from './projects';
import { earn } from './seedlings';
import { dayOf, streakOn } from './streak';

interface Review {
  day: number;
  amount: number;
  isWelcomeReward: boolean;
  actionsAmount?: number;
}

const reviewsOf = (cloud: Cloud, { uid }: Account, habit: unknown) =>
  cloud.documents.find<Review>('reviews', ['uid', '==', uid], ['habit', '==', habit]);

const today = (cloud: Cloud, uid: string) => dayOf(cloud.now(), userWith(cloud, uid)?.timeZone);

/** A longer streak earns more. */
export function rewardFor(streak: number, theme: string | undefined): number {
  if (streak >= (theme === 'quenda' ? 5 : 15)) return 3;
  return streak >= 3 ? 2 : 1;
}

/**
 * Takes the day's answer. An app that lost the answer to its request sends it again: a day counts once, and the
 * second time it hears the same as the first.
 */
export function dailyReview(cloud: Cloud, sender: Account, { habit, review }: Record<string, unknown>) {
  if (typeof habit !== 'string') throw new Refusal(400, 'Which habit?');
  const { uid } = sender;
  const user = userWith(cloud, uid);
  const company = companyOf(cloud, user?.customer);
  const reviews = reviewsOf(cloud, sender, habit);
  const day = today(cloud, uid);
  const known = reviews.find(({ data }) => data.day === day)?.data;
  if (known) return { name: company?.name, amount: known.amount, isWelcomeReward: known.isWelcomeReward };

  const isWelcomeReward = !user?.seedlingsEarned;
  const streak = streakOn(day, [day, ...reviews.map(({ data }) => data.day)]);
  const amount =
    cloud.state.rewards?.review ??
    (isWelcomeReward ? lowestCost(cloud, user?.customer) : rewardFor(streak, company?.theme?.id));
  cloud.documents.set(`reviews/${uid}-${habit}-${day}`, {
    uid,
    habit,
    review,
    timestamp: cloud.now(),
    day,
    amount,
    isWelcomeReward,
  });
  earn(cloud, uid, amount);
  for (const { path, data } of groupsOf(cloud, uid))
    if (data.type !== 'team')
      cloud.documents.update(path, { 'reviews.totalReviews': (data.reviews?.totalReviews ?? 0) + 1 });
  return { name: company?.name, amount, isWelcomeReward };
}

/** Rewards the actions of a reviewed day, once. */
export function dailyActions(cloud: Cloud, sender: Account, { habit, actions }: Record<string, unknown>) {
  const day = today(cloud, sender.uid);
  const review = reviewsOf(cloud, sender, habit).find(({ data }) => data.day === day);
  if (!review || !Array.isArray(actions) || !actions.length) throw new Refusal(400, 'Nothing to reward');
  if (review.data.actionsAmount !== undefined) return { amount: review.data.actionsAmount };
  const amount = cloud.state.rewards?.actions ?? 1;
  cloud.documents.update(review.path, { actions, actionsAmount: amount });
  earn(cloud, sender.uid, amount);
  return { amount };
}

/** Greets a new user with what a first tree costs. */
export function welcomeReward(cloud: Cloud, { uid }: Account) {
  const user = userWith(cloud, uid);
  const [known] = cloud.documents.find<{ amount: number }>(
    'seedlings',
    ['uid', '==', uid],
    ['isWelcomeReward', '==', true],
  );
  if (known) return { amount: known.data.amount };
  const amount = cloud.state.rewards?.welcome ?? lowestCost(cloud, user?.customer);
  earn(cloud, uid, amount, { isWelcomeReward: true });
  return { amount };
}

interface Rewarding {
  id?: number | string;
  seedlingReward?: { seedlings: number; customer?: { data?: ContentEntry } }[];
}

/** The content under "article_7" or "greenCommuter_3". */
function contentWith(cloud: Cloud, contentId: string): Rewarding | undefined {
  const end = contentId.lastIndexOf('_');
  const [source, id] = [contentId.slice(0, end), contentId.slice(end + 1)];
  const { articles = [], challenges = [] } = cloud.state.content;
  if (source === 'article') return articles.find((article) => String(article.id) === id)?.attributes;
  const challenge = challenges.find(({ attributes }) => attributes.uid === source)?.attributes;
  return (challenge?.deepDive as Rewarding[] | undefined)?.find((item) => String(item.id) === id);
}

/** Rewards reading or watching something, once. */
export function contentReward(cloud: Cloud, { uid }: Account, { contentId }: Record<string, unknown>) {
  const customer = userWith(cloud, uid)?.customer;
  const reward = contentWith(cloud, String(contentId))?.seedlingReward?.find(
    (each) => each.customer?.data?.attributes.customerId === customer,
  );
  const isKnown =
    cloud.documents.find('seedlings', ['uid', '==', uid], ['contentId', '==', contentId]).length > 0;
  if (!reward || isKnown) throw new Refusal(400, { message: 'error' });
  earn(cloud, uid, cloud.state.rewards?.content ?? reward.seedlings, { contentId });
  return { message: 'OK' };
}
