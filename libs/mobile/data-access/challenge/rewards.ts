import { CONTENT_REWARD_API, isNetworkFailure, WELCOME_REWARD_API } from '@sylva/platform';
import { wait } from '@sylva/util';
import { ask, sendAsUser } from '../server/backend';
import { forUser } from '../server/user';

/** Gives a new user the first seedlings. */
export const fetchWelcomeReward = async (customer: string) =>
  (await ask(WELCOME_REWARD_API, { customer })).json<{ amount: number }>();

interface Content {
  /** Such as "article_7", or "greenCommuter_3" for an item of a challenge. */
  contentId: string;
  customerId: string;
}

/** Asks for the reward for reading or watching something. Only the answer's message says whether the user gets it. */
export async function fetchContentReward({ contentId, customerId }: Content): Promise<'success'> {
  const answer = await sendAsUser(CONTENT_REWARD_API, { contentId, customerId });
  const { message } = answer.json<{ message: string }>();
  if (message !== 'OK') throw new Error(message);
  return 'success';
}

const FIRST_PAUSE = 1000;
const LAST_PAUSE = 4000;

/**
 * Like `fetchContentReward`, but makes up to four attempts if the connection is lost. React Query's own retries would
 * pause while the app is in the background.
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
