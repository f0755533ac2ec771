import { CONTENT_REWARD_API, isNetworkFailure, WELCOME_REWARD_API } from '@sylva/platform';
import { wait } from '@sylva/util';
import { ask, sendAsUser } from '../server/backend';
import { forUser } from '../server/user';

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

const FIRST_PAUSE = 1000;
const LAST_PAUSE = 4000;

/**
 * The same with up to four attempts while the connection is lost. The query library would pause its own attempts while
 * the app is in the background.
 */
export async function insistOnContentReward(content: Content): Promise<'success'> {
  for (let pause = FIRST_PAUSE; ; pause *= 2)
    try {
      return await fetchContentReward(content);
    } catch (error) {
      if (!isNetworkFailure(error) || pause > LAST_PAUSE) throw error;
      await forUser(wait(pause));
    }
}
