import { documents, Timestamp } from '@sylva/platform';
import type { Timestamp as Time } from '@sylva/types';
import { HOUR } from '@sylva/util';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { GROUP_RECORDS } from '../groups/groups';
import { isWorthRetrying, makeStale, queryClient } from '../server/query-client';
import { readPages, readRecord, readRecords } from '../server/records';

/** How a company, site or team did in a challenge before `NEW_RECORDS`. */
export interface GroupChallenge {
  challengeId: string;
  groupType: 'team' | 'site' | 'mainGroup';
  timestamp?: Time;
  /** Days. Some records have it as a negative number. */
  challengeDuration?: number;
  /** The challenge is named after the first. */
  habits?: string[];
  seedlingsEarned?: number;
  /** Only sites and companies have it. */
  seedlingsEarnedAllTeams?: number;
  /** The best first. */
  mostActiveUsers?: {
    uid: string;
    displayName?: string;
    profilePicture?: string;
    seedlingsEarned?: number;
  }[];
  mostActiveTeams?: { groupId: string; groupName?: string; seedlingsEarnedPerUser?: number }[];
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
  /** The backend may add it later than the other fields. */
  endTimestamp?: Time;
  /** The habit that the challenge is named after. */
  challengeSource?: string;
}

// The stored records list everybody who took part. No screen needs these lists, and those of forty challenges in a
// large company are more than a device can keep.
type StoredGroup = GroupChallenge & { members?: string[] };
type StoredChallenge = Omit<PastChallenge, 'participants'> & { participants?: string[] };

export interface ChallengeParticipant extends Achievements {
  displayName?: string;
}

export interface ChallengeTeam {
  id: string;
  name?: string;
  seedlingsEarnedPerUser: number;
}

export interface UpcomingChallenge {
  customerId: string;
  teamChallenge: { startTimestamp: Time; habits?: string[] };
}

const OLD = ['challenges'];
const NEW = ['challengesNew'];
const MOST_SHOWN = 3;

/** Challenges from this day on are stored in `challengesNew`. */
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
    // Each record may list thousands of people.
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

const withNumberOfParticipants = ({ participants = [], ...record }: StoredChallenge): PastChallenge => ({
  ...record,
  participants: participants.length,
});

const PAST = 'pastChallenges';
const PAST_NEW = 'pastChallengesNew';
/** For both lists of past challenges. They change every few weeks, and in a large company they have megabytes. */
const LIST_STALE_TIME = HOUR;

export const pastChallengesQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: [PAST, uid],
    queryFn: uid ? async () => (await fetchPastChallenges(uid)).map(withoutMembers) : skipToken,
    staleTime: LIST_STALE_TIME,
  });

export const pastChallengesNewQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: [PAST_NEW, uid],
    queryFn: uid ? async () => (await fetchPastChallengesNew(uid)).map(withNumberOfParticipants) : skipToken,
    staleTime: LIST_STALE_TIME,
  });

const UPCOMING = 'upcoming-challenge';

/** After the end of a challenge, refetches the past challenges, the next one, and the user's team and company. */
export const refreshChallenges = () =>
  makeStale([PAST_NEW, GROUP_RECORDS.myTeam, GROUP_RECORDS.mainGroup, UPCOMING]);

export const challengeGroupsQuery = (uid: string | undefined, challengeId: string) =>
  queryOptions({
    queryKey: [PAST, challengeId],
    queryFn: uid
      ? async () => (await fetchPastChallengesById(uid, challengeId)).map(withoutMembers)
      : skipToken,
  });

const PAUSE = 3000;
const MISSING = 'Challenge not found';

/**
 * Asks for the record until it is there and has its end. The user's profile may say earlier that the challenge is over.
 */
export const pastChallengeQuery = (uid: string | undefined, challengeId: string) =>
  queryOptions({
    queryKey: [PAST_NEW, challengeId],
    queryFn: async () => {
      const record = await fetchPastChallengesByIdNew(challengeId);
      if (!record) throw new Error(MISSING);
      return withNumberOfParticipants(record);
    },
    retry: (failures, error) => error.message === MISSING || isWorthRetrying(failures, error),
    retryDelay: PAUSE,
    refetchInterval: ({ state: { data } }) => !!data && !data.endTimestamp && PAUSE,
    // The list of past challenges may have the record already.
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
