/*
 * Turns a company's past and upcoming challenges into flat maps from a document path to its
 * fields, which the sample world merges with its other documents. The exported functions take the
 * same `Society` and share no state, so their order does not matter. Earnings are not stored here:
 * `earnedIn` gives a function that reads one person's figure for a season from the history, and
 * that function is then summed for groups, averaged for teams or used for ranking. A change in the
 * histories therefore shows in all these records at once.
 */
import type { Habit } from '@sylva/types';
import type { Fields } from '../documents/documents';
import { CHALLENGE_DAYS, EARLY } from './calendar';
import { lastChallengeId } from './companies';
import { average, total, uidsOf } from './figures';
import { earnedIn, type History } from './histories';
import type { Society } from './society';

/** The challenge before the running one: its record, and below it one for each participant and each team. */
export function lastChallenge({ company, calendar, everybody, membersOf }: Society): Record<string, Fields> {
  const { lastChallenge: source, provider, cost, teams } = company;
  // The same function fills `showChallengeEnd` in a user's profile, so the id there leads to this
  // record. Building the id by hand here could break that link.
  const id = lastChallengeId(company);
  const earned = earnedIn('last');
  // With a cost of 30, 100 seedlings give 64000 for the reduction, 60 actions and 3 trees.
  // Rounding down happens for each record by itself: two people with 20 seedlings have 0 trees
  // each, while their company has 1 for the 40 together.
  const results = (seedlings: number) => ({
    seedlingsEarned: seedlings,
    estimatedCO2Reduction: seedlings * 640,
    totalActions: Math.round(seedlings * 0.6),
    [provider === 'rspb' ? 'sqmRestored' : 'treesPlanted']: Math.floor(seedlings / cost),
  });
  // Participants and teams lie below the path of the challenge itself, so all of them need the
  // same `id`. A company without teams just gets no team entries.
  return Object.fromEntries<Fields>([
    [
      `challengesNew/${id}`,
      {
        id,
        participants: uidsOf(everybody),
        startTimestamp: calendar.on(calendar.last.start, 6),
        endTimestamp: calendar.on(calendar.last.end, 22),
        challengeSource: source,
        ...results(total(everybody, earned)),
      },
    ],
    ...everybody.map((history): [string, Fields] => [
      `challengesNew/${id}/publicProfiles/${history.person.id}`,
      { displayName: history.person.name, ...results(earned(history)) },
    ]),
    ...teams.map((team): [string, Fields] => [
      `challengesNew/${id}/teams/${team.id}`,
      { id: team.id, name: team.name, seedlingsEarnedPerUser: average(membersOf(team.id), earned) },
    ]),
  ]);
}

/** How many users and how many teams an early record lists as the most active. */
const BEST = 4;

/**
 * `toSorted` works on a copy, which matters because `everybody` is shared by all functions that
 * get the society. People with equal figures keep their order from the list, and a list shorter
 * than `BEST` comes back whole.
 */
const bestOf = <T>(list: T[], figure: (each: T) => number) =>
  list.toSorted((one, other) => figure(other) - figure(one)).slice(0, BEST);

/** Early challenges have one record for each team, and one for the company or, if `heldBy` is "site", for each site. */
function earlyChallenge(
  { company, everybody, membersOf, peopleAt, faceOf }: Society,
  season: keyof typeof EARLY,
  habit: Habit,
  heldBy: 'mainGroup' | 'site',
): [string, Fields][] {
  const { id: customer, sites, teams } = company;
  const earned = earnedIn(season);
  // The group is part of the path but not of `challengeId`, which all records of one season share.
  // The winter record of the otters at Birch is `birch-winter-otters`, and the one for the whole
  // company in spring ends in the company's own id, `birch-spring-birch`. `fields` comes last and
  // would win over a field of the same name.
  const record = (groupId: string, members: History[], fields: Fields): [string, Fields] => [
    `challenges/${customer}-${season}-${groupId}`,
    {
      challengeId: `${customer}-${season}`,
      members: uidsOf(members),
      timestamp: EARLY[season],
      // The days from the first to the last
      challengeDuration: 1 - CHALLENGE_DAYS,
      habits: [habit],
      seedlingsEarned: total(members, earned),
      ...fields,
    },
  ];
  // The site stands beside the team instead of in it, so that teams can be picked by site below
  // without the site getting into the records.
  const results = teams.map(({ id, name, site }) => ({
    site,
    team: { groupId: id, groupName: name, seedlingsEarnedPerUser: average(membersOf(id), earned) },
  }));
  // Somebody without a team counts for the first site through `peopleAt`, and so appears in the
  // total and ranking of a host though in no team record. With "site", a team competes only with
  // the teams of its own site.
  const hosts =
    heldBy === 'site'
      ? sites.map(({ id }) => ({
          id,
          members: peopleAt(id),
          rivals: results.filter(({ site }) => site === id),
        }))
      : [{ id: customer, members: everybody, rivals: results }];

  return [
    ...teams.map(({ id }) => record(id, membersOf(id), { groupType: 'team' })),
    ...hosts.map(({ id, members, rivals }) =>
      record(id, members, {
        groupType: heldBy,
        seedlingsEarnedAllTeams: total(members, earned),
        mostActiveUsers: bestOf(members, earned).map((history) => ({
          uid: history.person.id,
          displayName: history.person.name,
          profilePicture: faceOf(history),
          seedlingsEarned: earned(history),
        })),
        mostActiveTeams: bestOf(
          rivals.map(({ team }) => team),
          ({ seedlingsEarnedPerUser }) => seedlingsEarnedPerUser,
        ),
      }),
    ),
  ];
}

/**
 * The season is part of each path, so the two sets cannot overwrite each other. Somebody in a team
 * ends up in four records: team and site for winter, team and company for spring.
 */
export const earlyChallenges = (society: Society): Record<string, Fields> =>
  Object.fromEntries([
    // The content service has nothing on this one any more.
    ...earlyChallenge(society, 'winter', 'stairClimber', 'site'),
    ...earlyChallenge(society, 'spring', society.company.firstChallenge, 'mainGroup'),
  ]);

export function nextChallenge({ company, calendar }: Society): Record<string, Fields> {
  const { id, nextChallenge: habit } = company;
  // The absence of the document carries meaning: the tests tell somebody before a challenge from
  // somebody after one by whether the company has an entry here.
  if (!habit) return {};
  const teamChallenge = { startTimestamp: calendar.on(calendar.next, 6), habits: [habit] };
  return { [`upcomingChallenges/${id}`]: { customerId: id, teamChallenge } };
}
