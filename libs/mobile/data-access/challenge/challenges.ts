import { documents, Timestamp } from '@sylva/platform';
import type { Timestamp as Time } from '@sylva/types';
import { HOUR } from '@sylva/util';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { GROUP_RECORDS } from '../groups/groups';
import { makeStale, queryClient } from '../server/query-client';
import { readPages, readRecord, readRecords } from '../server/records';

/** How a company's group did in a challenge of the time before `NEW_RECORDS`. */
export interface GroupChallenge {
  challengeId: string;
  groupType: 'team' | 'site' | 'mainGroup';
  timestamp?: Time;
  /** Days. Some records have it as a negative number. */
  challengeDuration?: number;
  /** The first names the challenge. */
  habits?: string[];
  seedlingsEarned?: number;
  /** Of a site or company. */
  seedlingsEarnedAllTeams?: number;
  /** The best first. */
  mostActiveUsers?: { uid: string; displayName?: string; profilePicture?: string; seedlingsEarned: number }[];
  mostActiveTeams?: { groupId: string; groupName?: string; seedlingsEarnedPerUser: number }[];
}

interface Achievements {
  seedlingsEarned?: number;
  /** Grams. */
  estimatedCO2Reduction?: number;
  totalActions?: number;
  treesPlanted?: number;
  sqmRestored?: number;
}

/** How a whole company did in a challenge. */
export interface PastChallenge extends Achievements {
  id: string;
  /** How many took part. */
  participants: number;
  startTimestamp?: Time;
  /** May come after the rest. */
  endTimestamp?: Time;
  /** The habit that names the challenge. */
  challengeSource: string;
}

// The records name everybody who took part. Nobody asks who they were, and in a large company the names of forty
// challenges are more than a device can keep.
type StoredGroup = GroupChallenge & { members?: string[] };
type StoredChallenge = Omit<PastChallenge, 'participants'> & { participants?: string[] };

export interface ChallengeParticipant extends Achievements {
  displayName?: string;
}

export interface ChallengeTeam {
  id: string;
  name: string;
  seedlingsEarnedPerUser: number;
}

export interface UpcomingChallenge {
  customerId: string;
  teamChallenge: { startTimestamp: Time; habits: string[] };
}

const OLD = ['challenges'];
const NEW = ['challengesNew'];
const MOST_SHOWN = 3;

/** From this day on challenges have records of the new kind. */
const NEW_RECORDS = new Date(2024, 3, 15);

export const fetchPastChallenges = (uid: string) =>
  readRecords<StoredGroup>(OLD, {
    where: [
      ['members', 'array-contains', uid],
      ['groupType', '==', 'team'],
      ['timestamp', '<', Timestamp.fromDate(NEW_RECORDS)],
    ],
  });

/** How all of the user's groups did in one challenge. */
export const fetchPastChallengesById = (uid: string, challengeId: string) =>
  readRecords<StoredGroup>(OLD, {
    where: [
      ['members', 'array-contains', uid],
      ['challengeId', '==', challengeId],
    ],
  });

export const fetchPastChallengesNew = (uid: string) =>
  readPages<StoredChallenge>(NEW, {
    where: [
      ['participants', 'array-contains', uid],
      ['endTimestamp', '<=', Timestamp.now()],
    ],
    order: { by: 'endTimestamp' },
    // Each may name thousands of people.
    size: 5,
  });

export const fetchPastChallengesByIdNew = (id: string) => readRecord<StoredChallenge>([...NEW, id]);

export const fetchChallengeParticipant = (challengeId: string, uid: string) =>
  readRecord<ChallengeParticipant>([...NEW, challengeId, 'publicProfiles', uid]);

export async function fetchBestChallengeParticipants(challengeId: string, count = MOST_SHOWN) {
  const found = await documents.readAll<ChallengeParticipant>([...NEW, challengeId, 'publicProfiles'], {
    order: { by: 'seedlingsEarned', direction: 'desc' },
    limit: count,
  });
  return found.map(({ id, data }) => ({ ...data, id }));
}

export const fetchBestChallengeTeams = (challengeId: string, count = MOST_SHOWN) =>
  readRecords<ChallengeTeam>([...NEW, challengeId, 'teams'], {
    order: { by: 'seedlingsEarnedPerUser', direction: 'desc' },
    limit: count,
  });

/** The scheduled challenge that starts first. Its start may have passed by now. */
export async function getUpcomingChallenge(customerId: string): Promise<UpcomingChallenge | null> {
  const [challenge] = await readRecords<UpcomingChallenge>(['upcomingChallenges'], {
    where: [['customerId', '==', customerId]],
    order: { by: 'teamChallenge.startTimestamp' },
    limit: 1,
  });
  return challenge ?? null;
}

const withoutMembers = ({ members: _members, ...record }: StoredGroup): GroupChallenge => record;

const withoutNames = ({ participants = [], ...record }: StoredChallenge): PastChallenge => ({
  ...record,
  participants: participants.length,
});

const PAST = 'pastChallenges';
const PAST_NEW = 'pastChallengesNew';
/** The lists change every few weeks, and those of a large company weigh megabytes. */

export const pastChallengesQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: [PAST, uid],
    queryFn: uid ? async () => (await fetchPastChallenges(uid)).map(withoutMembers) : skipToken,
    staleTime: HOUR,
  });

export const pastChallengesNewQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: [PAST_NEW, uid],
    queryFn: uid ? async () => (await fetchPastChallengesNew(uid)).map(withoutNames) : skipToken,
    staleTime: HOUR,
  });

const UPCOMING = 'upcoming-challenge';

/** Learns, once a challenge is over, that it is one of the past ones and which comes next. */
export const refreshChallenges = () =>
  makeStale([PAST_NEW, GROUP_RECORDS.myTeam, GROUP_RECORDS.mainGroup, UPCOMING]);

export const challengeGroupsQuery = (uid: string | undefined, challengeId: string) =>
  queryOptions({
    queryKey: [PAST, challengeId],
    queryFn: uid
      ? async () => (await fetchPastChallengesById(uid, challengeId)).map(withoutMembers)
      : skipToken,
  });

const PAUSE = 5000;

/** Asks on until the record is whole: a user's profile may say before that a challenge is over. */
export const pastChallengeQuery = (uid: string | undefined, challengeId: string) =>
  queryOptions({
    queryKey: [PAST_NEW, challengeId],
    queryFn: async () => {
      const record = await fetchPastChallengesByIdNew(challengeId);
      return record && withoutNames(record);
    },
    refetchInterval: ({ state: { data } }) => data !== undefined && !data?.endTimestamp && PAUSE,
    // Whoever comes from the list sees at once what it knows.
    initialData: () =>
      queryClient.getQueryData(pastChallengesNewQuery(uid).queryKey)?.find(({ id }) => id === challengeId),
  });

export const participantQuery = (uid: string | undefined, challengeId: string) =>
  queryOptions({
    queryKey: ['challengePP', uid, challengeId],
    queryFn: uid ? () => fetchChallengeParticipant(challengeId, uid) : skipToken,
  });

export const bestParticipantsQuery = (challengeId: string) =>
  queryOptions({
    queryKey: ['mostActiveUsers', challengeId],
    queryFn: () => fetchBestChallengeParticipants(challengeId),
  });

export const bestTeamsQuery = (challengeId: string) =>
  queryOptions({
    queryKey: ['mostActiveTeams', challengeId],
    queryFn: () => fetchBestChallengeTeams(challengeId),
  });

export const upcomingChallengeQuery = (customer: string | undefined) =>
  queryOptions({
    queryKey: [UPCOMING, customer],
    queryFn: customer ? () => getUpcomingChallenge(customer) : skipToken,
  });
