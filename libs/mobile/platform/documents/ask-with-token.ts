import { answerOf } from '../network-failure';

/**
 * Asks the server. If it refuses the user's token, asks once more: the library then sends a fresh one. After the device's
 * clock was ahead, an expired token can still look valid here.
 */
export const askWithToken = <T>(ask: () => Promise<T>): Promise<T> =>
  answerOf(
    ask().catch((error) => {
      if (error.code !== 'unauthenticated') throw error;
      return ask();
    }),
  );
