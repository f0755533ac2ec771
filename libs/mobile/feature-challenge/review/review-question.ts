import type { Review } from '@sylva/data-access';
import { NO_INTRO_CHALLENGE_ID } from '@sylva/platform';
import dayjs from 'dayjs';

interface Situation {
  habit: string | undefined;
  /** When the challenge ends. */
  end: Date | undefined;
  /** The user's reviews since the challenge began. Undefined while they are loading. */
  reviews: Review[] | undefined;
  now: Date;
}

/** Which of a challenge's questions is asked today. */
export function questionFor({ habit, end, reviews, now }: Situation): 'intro' | 'daily' | 'outro' {
  if (end && dayjs(end).isSame(now, 'day')) return 'outro';
  return reviews?.length === 0 && habit !== NO_INTRO_CHALLENGE_ID ? 'intro' : 'daily';
}
