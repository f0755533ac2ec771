import { ENV, isInBackground, listenToReturn, openPage } from '@sylva/platform';
import { Env } from '@sylva/types';
import type { ContentItem } from '../content/content-item';
import { forUser } from '../server/user';
import { type Claim, keepReading } from './interrupted-reading';

/** Reading outside the app earns seedlings, if the user takes the time for it. */

const MOST_MINUTES = 5;

/** How long the user must read to earn the reward, in milliseconds. */
export const readingWindow = (minutes: number, env = ENV) =>
  env === Env.dev ? 5000 : Math.min(minutes, MOST_MINUTES) * 30_000;

interface Moment {
  /** Milliseconds since the item was opened. */
  passed: number;
  /** The `readingWindow` of the item. */
  window: number;
  isAway: boolean;
  /** Whether the reward waits for the user to come back. */
  waitsForReturn: boolean;
}

/** Whether the reward is earned when the user comes back, or when the time is over. "open" means: not decided yet. */
export function outcomeOf({
  passed,
  window,
  isAway,
  waitsForReturn,
}: Moment): 'earned' | 'too-soon' | 'open' {
  if (passed >= window) return isAway && waitsForReturn ? 'open' : 'earned';
  return isAway ? 'open' : 'too-soon';
}

export interface Reading {
  /** Whether it has earned the reward. Fails when the item cannot be opened. */
  isEarned: Promise<boolean>;
  /** Stops without a reward. `isEarned` then never settles. */
  stop: () => void;
}

/**
 * Opens an item and measures how long the user reads. Phones pause timers while the app is in the background, so the
 * clock is read when the user comes back. The timer is for users who stay away, or who read beside the app.
 */
export function startReading(
  { url, readingTime }: Pick<ContentItem, 'url' | 'readingTime'>,
  claim: Claim,
  waitsForReturn: boolean,
): Reading {
  let stop = () => {};
  const isEarned = new Promise<boolean>((resolve, reject) => {
    const start = Date.now();
    const window = readingWindow(readingTime);
    const look = (passed: number, isAway: boolean) => {
      const outcome = outcomeOf({ passed, window, isAway, waitsForReturn });
      if (outcome === 'open') return;
      stop();
      resolve(outcome === 'earned');
    };
    const forget = keepReading(claim, start + window);
    const timer = setTimeout(() => look(window, isInBackground()), window);
    const stopListening = listenToReturn(() => look(Date.now() - start, false));
    stop = () => {
      clearTimeout(timer);
      stopListening();
      forget();
      // `useClaim` may keep the same claim from now on. A later call must not forget that.
      stop = () => {};
    };
    if (url)
      openPage(url).catch((error) => {
        stop();
        reject(error);
      });
  });
  return { isEarned: forUser(isEarned), stop: () => stop() };
}
