/*
 * Checks the position and total that standingOf gives the user "mia" for lists of teams in ranked
 * order.
 */
import { standingOf } from './standing-of';

/**
 * Builds teams from lists of user ids, one list for each team.
 */
const teams = (...members: string[][]) => members.map((uids) => ({ members: uids }));

it.each([
  ['leads', teams(['mia'], ['ben']), { position: 1, total: 2 }],
  ['is last', teams(['ben'], [], ['ida', 'mia']), { position: 3, total: 3 }],
  ['counts with the better of two teams', teams(['ben'], ['mia'], ['mia']), { position: 2, total: 3 }],
  ['is in no listed team', teams(['ben']), { position: 0, total: 1 }],
  ['has nobody to compare with', [], undefined],
])('somebody %s', (_what, ranked, standing) => {
  expect(standingOf(ranked, 'mia')).toEqual(standing);
});
