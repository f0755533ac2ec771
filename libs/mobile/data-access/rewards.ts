import { CONTENT_REWARD_API, WELCOME_REWARD_API } from '@sylva/platform';
import { mutationOptions } from '@tanstack/react-query';
import { ask, sendAsUser } from './backend';
import { CONTENT_REWARD, LEDGER } from './seedlings';

/** Greets a new user with seedlings. */
export const fetchWelcomeReward = async (customer: string) =>
  (await ask(WELCOME_REWARD_API, { customer })).json<{ amount: number }>();

interface Content {
  /** "article_" with the article's id, or the challenge's, "_" and the item's. */
  contentId: string;
  customerId: string;
}

/** Rewards reading or watching something. The answer's message alone says whether it did. */
export async function fetchContentReward({ contentId, customerId }: Content): Promise<'success'> {
  const answer = await sendAsUser(CONTENT_REWARD_API, { contentId, customerId });
  const { message } = answer.json<{ message: string }>();
  if (message !== 'OK') throw new Error(message);
  return 'success';
}

export const contentRewardMutation = mutationOptions({
  mutationFn: fetchContentReward,
  meta: { stale: [CONTENT_REWARD, LEDGER] },
});
