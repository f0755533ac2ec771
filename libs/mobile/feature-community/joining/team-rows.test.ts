/*
 * Checks the order of `teamRows` by comparing ids, first for a plain list of teams and then for
 * teams grouped under sites, with and without a site of the user's own.
 */
import type { Group } from '@sylva/types';
import { teamRows } from './team-rows';

/**
 * Passing `teams`, even an empty list, makes the group a site.
 */
const group = (id: string, name?: string, teams?: string[]): Group => ({
  id,
  name,
  teams,
  type: teams ? 'site' : 'team',
  customer: 'birch',
  members: [],
});

/**
 * The names cover two edge cases: lower-case "otters" sorts after "Owls", and the two teams named
 * "Foxes" must keep their order, t3 before t4.
 */
const TEAMS = [group('t1', 'otters'), group('t2', 'Owls'), group('t3', 'Foxes'), group('t4', 'Foxes')];
const LYON = group('lyon', 'Lyon', ['t2', 't4']);
/**
 * No team has the id `gone`, so it must not produce a row.
 */
const BASEL = group('basel', 'Basel', ['t1', 'gone']);
/**
 * Made with an empty list to become a site, then stripped of it. Such a site is listed only if it
 * is the user's own.
 */
const OSLO: Group = { ...group('oslo', 'Oslo', []), teams: undefined };

it.each<[string, Group[] | undefined, string | undefined, string[]]>([
  ['all by name, equal names in their old order', undefined, undefined, ['t3', 't4', 't2', 't1']],
  ['below their sites by name', [LYON, OSLO, BASEL], undefined, ['basel', 't1', 'lyon', 't4', 't2']],
  ['the own site first', [BASEL, LYON], 'lyon', ['lyon', 't4', 't2', 'basel', 't1']],
  ['the own site without teams', [BASEL, OSLO], 'oslo', ['oslo', 'basel', 't1']],
  ['an own site that the company does not have', [BASEL], 'porto', ['basel', 't1']],
])('lists teams: %s', (_case, sites, ownSite, ids) => {
  expect(teamRows(TEAMS, sites, ownSite).map(({ id }) => id)).toEqual(ids);
});
