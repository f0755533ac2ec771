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
  /** When it is earned, in milliseconds. */
  earnedAt: number;
}

const KEY = 'readings';

/** The keys are the `contentId`s. */
const readAll = () => fromStored<Record<string, Kept>>(fastStore.getString(KEY)) ?? {};

const write = (contentId: string, kept?: Kept) =>
  fastStore.set(KEY, JSON.stringify({ ...readAll(), [contentId]: kept }));

/**
 * Keeps a claim on the device until the backend has answered it. The phone may end the app while the user reads
 * elsewhere, or the user may close the app too early.
 */
export const keepReading = (claim: Claim, earnedAt = Date.now()) =>
  write(claim.contentId, { claim, uid: getUser().uid, earnedAt });

export const forgetReading = ({ contentId }: Claim) => write(contentId);

/** Rewards that the user had earned, but not received, when the app ended. A second call returns none. */
export function takeInterruptedReadings(): Claim[] {
  const kept = Object.values(readAll());
  fastStore.delete(KEY);
  const { uid } = getUser();
  return kept.filter((each) => each.uid === uid && each.earnedAt <= Date.now()).map(({ claim }) => claim);
}
