import { fastStore, fromStored } from '@sylva/platform';
import { getUser } from '../server/user';

/** What the backend needs to give a reward for reading, and what the app shows with it. */
export interface Claim {
  contentId: string;
  customerId: string;
  amount: number;
  company: string;
}

interface Kept {
  claim: Claim;
  uid: string;
  /** When it is earned, in milliseconds. 0 if it already is: the device's clock may be put right meanwhile. */
  earnedAt: number;
}

const KEY = 'readings';

const readAll = () => fromStored<Record<string, Kept>>(fastStore.getString(KEY)) ?? {};

const write = (key: string, kept?: Kept) => fastStore.set(KEY, JSON.stringify({ ...readAll(), [key]: kept }));

/**
 * Keeps a claim on the device until the backend has answered it, and returns the function that forgets it. The phone may
 * end the app while the user reads elsewhere, or the user may close the app too early.
 */
export function keepReading(claim: Claim, earnedAt = 0): () => void {
  const { uid } = getUser();
  const key = `${uid} ${claim.contentId}`;
  write(key, { claim, uid, earnedAt });
  return () => write(key);
}

/**
 * Rewards that the user had earned, but not received, when the app ended. A second call returns none. What others have
 * earned on this device stays until they sign in again.
 */
export function takeInterruptedReadings(): Claim[] {
  const { uid } = getUser();
  const own = Object.entries(readAll()).filter(([, kept]) => kept.uid === uid);
  own.forEach(([key]) => write(key));
  return own.filter(([, { earnedAt }]) => earnedAt <= Date.now()).map(([, { claim }]) => claim);
}
