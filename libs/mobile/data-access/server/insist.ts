import { isNetworkFailure } from '@sylva/platform';
import { wait } from '@sylva/util';
import { forUser } from './user';

const FIRST_PAUSE = 1000;

/**
 * Sends a request that the backend obeys only once. If the connection is lost, sends it up to `retries` times more: often
 * only the answer was lost, and the app needs it. React Query's own retries would pause while the app is in the
 * background.
 */
export async function insist<T>(send: () => Promise<T>, retries: number): Promise<T> {
  for (let failures = 0; ; failures++)
    try {
      return await send();
    } catch (error) {
      if (!isNetworkFailure(error) || failures === retries) throw error;
      await forUser(wait(FIRST_PAUSE * 2 ** failures));
    }
}
