import { fastStore, fromStored } from '@sylva/platform';
import { getUser } from '../server/user';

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

const KEY = 'readings';

/** By content. */
const readAll = () => fromStored<Record<string, Kept>>(fastStore.getString(KEY)) ?? {};

const write = (contentId: string, kept?: Kept) =>
  fastStore.set(KEY, JSON.stringify({ ...readAll(), [contentId]: kept }));

/**
 * Keeps on the device what the user is about to earn, or has earned: a phone may end the app while they read elsewhere,
 * and they may end it before the backend has answered.
 */
export const keepReading = (claim: Claim, earnedAt = Date.now()) =>
  write(claim.contentId, { claim, uid: getUser().uid, earnedAt });

export const forgetReading = ({ contentId }: Claim) => write(contentId);

/** What the user has earned by reading and has not had when the app ended. It is given once. */
export function takeInterruptedReadings(): Claim[] {
  const kept = Object.values(readAll());
  fastStore.delete(KEY);
  const { uid } = getUser();
  return kept.filter((each) => each.uid === uid && each.earnedAt <= Date.now()).map(({ claim }) => claim);
}
