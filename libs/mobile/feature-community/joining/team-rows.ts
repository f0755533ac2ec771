import type { Group } from '@sylva/types';
import { nameOf } from '../name-of';

/** Compares character codes, so lower case comes after all capitals. */
function byName(groups: Group[]): Group[] {
  const order = (one: string, other: string) => Number(one > other) - Number(one < other);
  return [...groups].sort((one, other) => order(nameOf(one), nameOf(other)));
}

/** A company's teams by name. With `sites`, each site is followed by its teams, and the user's own site comes first. */
export function teamRows(teams: Group[], sites?: Group[], ownSite?: string): Group[] {
  const sorted = byName(teams);
  if (!sites) return sorted;
  const own = sites.filter(({ id }) => id === ownSite);
  const others = sites.filter((site) => site.teams && site.id !== ownSite);
  return [...own, ...byName(others)].flatMap((site) => [
    site,
    ...sorted.filter(({ id }) => site.teams?.includes(id)),
  ]);
}
