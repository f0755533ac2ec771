import { type Account, type Cloud, type ContentEntry, Refusal } from '../cloud';
import { companyOf, userWith } from './groups';
import { welcomeAmount } from './projects';
import { earn } from './seedlings';

/** What a review earns: the longer the streak, the more. */
export function rewardFor(streak: number, theme: string | undefined): number {
  if (streak >= (theme === 'quenda' ? 5 : 15)) return 3;
  return streak >= 3 ? 2 : 1;
}

/** Gives a new user the seedlings for a first tree, once. Users who have already earned seedlings get none. */
export function welcomeReward(cloud: Cloud, { uid }: Account) {
  const user = userWith(cloud, uid);
  const [known] = cloud.documents.find<{ amount: number }>(
    'seedlings',
    ['uid', '==', uid],
    ['isWelcomeReward', '==', true],
  );
  if (known || user?.seedlingsEarned) return { amount: known?.data.amount ?? 0 };
  const amount = welcomeAmount(cloud, user?.customer);
  earn(cloud, uid, amount, { isWelcomeReward: true });
  return { amount };
}

/** The app's tutorial is not in the content service. Only companies with this theme reward it. */
const TUTORIAL = { contentId: 'article_99999999', theme: 'quenda', seedlings: 5 };

interface Rewarding {
  id?: number | string;
  seedlingReward?: { seedlings: number; customer?: { data?: ContentEntry } }[];
}

/** The article or the challenge's lesson with an id such as "article_7" or "greenCommuter_3". */
function contentWith(cloud: Cloud, contentId: string): Rewarding | undefined {
  const end = contentId.lastIndexOf('_');
  const [source, id] = [contentId.slice(0, end), contentId.slice(end + 1)];
  const { articles = [], challenges = [] } = cloud.state.content;
  if (source === 'article') return articles.find((article) => String(article.id) === id)?.attributes;
  const challenge = challenges.find(({ attributes }) => attributes.uid === source)?.attributes;
  return (challenge?.deepDive as Rewarding[] | undefined)?.find((item) => String(item.id) === id);
}

/** What the customer's people get for a piece of content; nothing when it has no reward for them. */
function seedlingsFor(cloud: Cloud, customer: string | undefined, contentId: string): number | undefined {
  if (contentId === TUTORIAL.contentId)
    return companyOf(cloud, customer)?.theme?.id === TUTORIAL.theme ? TUTORIAL.seedlings : undefined;
  return contentWith(cloud, contentId)?.seedlingReward?.find(
    (reward) => reward.customer?.data?.attributes.customerId === customer,
  )?.seedlings;
}

/** Rewards reading or watching something, once. */
export function contentReward(cloud: Cloud, { uid }: Account, body: Record<string, unknown>) {
  const contentId = String(body.contentId);
  const seedlings = seedlingsFor(cloud, userWith(cloud, uid)?.customer, contentId);
  const [known] = cloud.documents.find('seedlings', ['uid', '==', uid], ['contentId', '==', contentId]);
  if (!seedlings || known) throw new Refusal(400, 'error');
  earn(cloud, uid, cloud.state.rewards?.content ?? seedlings, { contentId });
  return { message: 'OK' };
}
