import type { Group } from '@sylva/types';

/** Puts the best sites first. If the database sorted them, it would leave out sites without seedlings. */
export const rankSites = (sites: Group[]) =>
  [...sites].sort((one, other) => (other.seedlingsEarned ?? 0) - (one.seedlingsEarned ?? 0));
