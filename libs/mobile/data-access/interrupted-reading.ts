import { fastStore, fromStored } from '@sylva/platform';
import { getUser } from './user';

/** What reading earns, and what its reward shows. */
export interface Claim {
  contentId: string;
  customerId: string;
  amount: number;
  company: string;
}

interface Kept {
  claim: Claim;
  uid: string;
  /** When it is earned, in milliseconds. */
  earnedAt: number;
}

const KEY = 'reading';

/** Keeps on the device what the user is about to earn: a phone may end the app while they read elsewhere. */
export const keepReading = (claim: Claim, earnedAt: number) =>
  fastStore.set(KEY, JSON.stringify({ claim, uid: getUser().uid, earnedAt } satisfies Kept));

export const forgetReading = () => fastStore.delete(KEY);

/** What the user has earned by reading since the app ended, if anything. It is given once. */
export function takeInterruptedReading(): Claim | undefined {
  const kept = fromStored<Kept>(fastStore.getString(KEY));
  forgetReading();
  if (!kept) return;
  return kept.uid === getUser().uid && kept.earnedAt <= Date.now() ? kept.claim : undefined;
}
