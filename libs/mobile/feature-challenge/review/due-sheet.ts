import type { Review } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';

interface Reviews {
  /** Whether the user's team takes part in a challenge. */
  isRunning: boolean;
  /** Whether this device has sent today's answer. */
  isAnswered: boolean;
  /** The user's reviews since the challenge began. Undefined while they are loading. */
  ofChallenge: Review[] | undefined;
  /** The user's reviews since midnight. Undefined while they are loading. */
  ofToday: Review[] | undefined;
}

/** The sheet that the challenge tab opens by itself, if any. */
export function dueSheet({ isRunning, isAnswered, ofChallenge, ofToday }: Reviews) {
  if (!isRunning || isAnswered) return undefined;
  if (ofChallenge?.length === 0) return ScreenName.startTheChallenge;
  return ofToday?.length === 0 ? ScreenName.dailyReview : undefined;
}
