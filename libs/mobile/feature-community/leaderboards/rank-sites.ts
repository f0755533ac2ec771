import type { Group } from '@sylva/types';

/** The best first. The database would leave out sites that have earned nothing. */
export const rankSites = (sites: Group[]) =>
  [...sites].sort((one, other) => (other.seedlingsEarned ?? 0) - (one.seedlingsEarned ?? 0));
