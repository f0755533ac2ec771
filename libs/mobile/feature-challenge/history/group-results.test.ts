/*
 * Checks how the records of a user's groups become one result: the rankings come from the record
 * that is not a team's, the totals from both kinds.
 */
import type { GroupChallenge } from '@sylva/data-access';
import { generateRandomName } from '@sylva/util';
import { resultsOf } from './group-results';

const team = { groupType: 'team', seedlingsEarned: 150 } as GroupChallenge;
const company = {
  groupType: 'mainGroup',
  seedlingsEarnedAllTeams: 120,
  mostActiveUsers: [
    { uid: 'u1', displayName: 'Mia', seedlingsEarned: 90 },
    { uid: 'u2', displayName: '', seedlingsEarned: 60 },
  ],
  mostActiveTeams: [{ groupId: 'g1', seedlingsEarnedPerUser: 7.5 }],
} as GroupChallenge;

it('ranks the best of the company or site', () => {
  // The empty `displayName` of u2 counts as missing, so a name is made from the id. It has to be
  // the same name for the same id on each call. A team without a name keeps an empty one.
  expect(resultsOf([team, company])).toMatchObject({
    users: [
      { id: 'u1', name: 'Mia', rank: 1, seedlingsEarned: 90 },
      { id: 'u2', name: generateRandomName('u2'), rank: 2, seedlingsEarned: 60 },
    ],
    teams: [{ id: 'g1', name: '', rank: 1, seedlingsEarned: 7.5 }],
    isOfSite: false,
  });
  // The first record that is not a team's is used, so the site wins here over the company after
  // it.
  expect(resultsOf([{ ...company, groupType: 'site' }, company])).toMatchObject({ isOfSite: true });
  expect(resultsOf([])).toMatchObject({ users: [], teams: [], isOfSite: false });
});

it.each([
  [120, 150, 150],
  [2000, 150, 2000],
  [undefined, 150, 150],
  [120, undefined, 120],
])('never tells fewer seedlings of all teams (%s) than of one (%s)', (all, one, told) => {
  const records = [
    { ...company, seedlingsEarnedAllTeams: all },
    { ...team, seedlingsEarned: one } as GroupChallenge,
  ];
  // A missing total counts as 0: without one for all teams, the larger of 0 and 150 is told.
  expect(resultsOf(records)).toMatchObject({ allSeedlings: told, teamSeedlings: one ?? 0 });
});
