import type { UpcomingChallenge } from '@sylva/data-access';
import type { Group } from '@sylva/types';

interface Known {
  /** The user's team; null for none. */
  team: Pick<Group, 'challengeActive'> | null | undefined;
  /** The company's next challenge; null for none. */
  next: UpcomingChallenge | null | undefined;
}

/** Which surface the challenge tab shows. Undefined while team or challenge are loading. */
export function surfaceFor({ team, next }: Known) {
  if (team?.challengeActive) return 'running';
  if (next) return 'upcoming';
  return team === undefined || next === undefined ? undefined : 'none';
}
