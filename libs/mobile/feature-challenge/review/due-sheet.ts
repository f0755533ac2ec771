import type { Review } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';

interface Reviews {
  /** Whether the user's team takes part in a challenge. */
  isRunning: boolean;
  /** Whether this device has sent today's answer. */
  isAnswered: boolean;
  /** Since the challenge began, and since midnight; none while they are not known. */
  ofChallenge: Review[] | undefined;
  ofToday: Review[] | undefined;
}

/** What the challenge tab asks for by itself. */
export function dueSheet({ isRunning, isAnswered, ofChallenge, ofToday }: Reviews) {
  if (!isRunning || isAnswered) return undefined;
  if (ofChallenge?.length === 0) return ScreenName.startTheChallenge;
  return ofToday?.length === 0 ? ScreenName.dailyReview : undefined;
}
