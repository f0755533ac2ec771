import type { Fields } from '../documents/documents';
import { CHALLENGE_DAYS } from './calendar';
import { average, total, uidsOf } from './figures';
import type { History } from './histories';
import type { Society } from './society';

/** The challenge before the running one: one record, with one for each participant and team. */
export function lastChallenge({ company, calendar, everybody, membersOf }: Society): Record<string, Fields> {
  const { id: customer, lastChallenge: source, provider, cost, teams } = company;
  const id = `${customer}-${source}`;
  const earned = ({ last }: History) => last.amount;
  const results = (seedlings: number) => ({
    seedlingsEarned: seedlings,
    estimatedCO2Reduction: seedlings * 640,
    totalActions: Math.round(seedlings * 0.6),
    [provider === 'rspb' ? 'sqmRestored' : 'treesPlanted']: Math.floor(seedlings / cost),
  });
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

/** An early challenge, of which each group kept a record of its own. */
export function firstChallenge(society: Society): Record<string, Fields> {
  const { company, everybody, membersOf, peopleAt, faceOf } = society;
  const { id: customer, sites, teams } = company;
  const earned = ({ oldest }: History) => oldest.amount;
  const bestTeams = teams
    .map(({ id, name }) => ({
      groupId: id,
      groupName: name,
      seedlingsEarnedPerUser: average(membersOf(id), earned),
    }))
    .toSorted((one, other) => other.seedlingsEarnedPerUser - one.seedlingsEarnedPerUser)
    .slice(0, 3);

  const record = (groupId: string, groupType: string, members: History[]): [string, Fields] => [
    `challenges/${customer}-2024-${groupId}`,
    {
      challengeId: `${customer}-2024`,
      groupType,
      members: uidsOf(members),
      timestamp: new Date('2024-03-08T12:00:00Z'),
      challengeDuration: -CHALLENGE_DAYS,
      habits: ['lightsOff'],
      seedlingsEarned: total(members, earned),
      ...(groupType !== 'team' && {
        seedlingsEarnedAllTeams: total(members, earned),
        mostActiveTeams: bestTeams,
      }),
      mostActiveUsers: members
        .toSorted((one, other) => earned(other) - earned(one))
        .slice(0, 3)
        .map((history) => ({
          uid: history.person.id,
          displayName: history.person.name,
          profilePicture: faceOf(history),
          seedlingsEarned: earned(history),
        })),
    },
  ];
  return Object.fromEntries([
    record(customer, 'mainGroup', everybody),
    ...sites.map(({ id }) => record(id, 'site', peopleAt(id))),
    ...teams.map(({ id }) => record(id, 'team', membersOf(id))),
  ]);
}

export const nextChallenge = ({
  company: { id, nextChallenge: habit },
  calendar,
}: Society): Record<string, Fields> => ({
  [`upcomingChallenges/${id}`]: {
    customerId: id,
    teamChallenge: { startTimestamp: calendar.on(calendar.next, 6), habits: [habit] },
  },
});
