import { CONTENT_REWARD_API, RefusedAnswer, WELCOME_REWARD_API } from '@sylva/platform';
import { ask, sendAsUser } from '../server/backend';
import { insist } from '../server/insist';
import { withAmount } from './reviews';

/** Gives a new user the first seedlings. */
export const fetchWelcomeReward = async (customer: string) =>
  withAmount((await insist(() => ask(WELCOME_REWARD_API, { customer }), 1)).json<{ amount?: number }>());

interface Content {
  /** Such as "article_7", or "greenCommuter_3" for an item of a challenge. */
  contentId: string;
  customerId: string;
}

/** Asks for the reward for reading or watching something. Only the answer's message says whether the user gets it. */
export async function fetchContentReward({ contentId, customerId }: Content): Promise<'success'> {
  const answer = await sendAsUser(CONTENT_REWARD_API, { contentId, customerId });
  const { message } = answer.json<{ message: string }>();
  if (message !== 'OK') throw new RefusedAnswer(answer.status, message);
  return 'success';
}

export const insistOnContentReward = (content: Content) => insist(() => fetchContentReward(content), 3);
