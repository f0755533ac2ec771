/*
 * Reads challenges and their results from the document store, and wraps the reads as queries with
 * cache keys. Results are in two collections: `challenges` has a record for each group,
 * `challengesNew` one for the whole company, with participants and teams in collections below it.
 * A user's full history therefore takes both lists of past challenges. Queries that accept an
 * undefined user or customer wait with `skipToken` until there is one.
 */
import { documents, Timestamp } from '@sylva/platform';
import type { Timestamp as Time } from '@sylva/types';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { readRecord, readRecords } from './records';

/** How a company's group did in a challenge of the time before `NEW_RECORDS`. */
export interface GroupChallenge {
  /**
   * Shared by the records of all groups in the challenge, so it does not identify a single record.
   */
  challengeId: string;
  groupType: 'team' | 'site' | 'mainGroup';
  /**
   * The uids by which `fetchPastChallenges` and `fetchPastChallengesById` find a user's records.
   */
  members: string[];
  timestamp: Time;
  /** Days. Some records have it as a negative number. */
  challengeDuration: number;
  /** The first names the challenge. */
  habits: string[];
  seedlingsEarned: number;
  /** Of a site or company. */
  seedlingsEarnedAllTeams?: number;
  /** The best first. */
  mostActiveUsers?: { uid: string; displayName?: string; profilePicture?: string; seedlingsEarned: number }[];
  mostActiveTeams?: { groupId: string; groupName?: string; seedlingsEarnedPerUser: number }[];
}

interface Achievements {
  seedlingsEarned: number;
  /** Grams. */
  estimatedCO2Reduction: number;
  totalActions: number;
  treesPlanted?: number;
  sqmRestored?: number;
}

/** How a whole company did in a challenge. */
export interface PastChallenge extends Achievements {
  id: string;
  /**
   * The uids of all who took part. `fetchPastChallengesNew` searches this list.
   */
  participants: string[];
  startTimestamp: Time;
  endTimestamp: Time;
  /** The habit that names the challenge. */
  challengeSource: string;
}

export interface ChallengeParticipant extends Achievements {
  displayName?: string;
}

export interface ChallengeTeam {
  id: string;
  name: string;
  /**
   * `fetchBestChallengeTeams` ranks by this and not by a total.
   */
  seedlingsEarnedPerUser: number;
}

export interface UpcomingChallenge {
  customerId: string;
  /**
   * `getUpcomingChallenge` sorts by `teamChallenge.startTimestamp`, written as a string, so a
   * renamed field has to be changed there too.
   */
  teamChallenge: { startTimestamp: Time; habits: string[] };
}

/**
 * Paths are lists of segments, so that longer ones can be built by spreading: `[...NEW, 'c1',
 * 'teams']` leads to the teams of challenge c1.
 */
const OLD = ['challenges'];
const NEW = ['challengesNew'];
/**
 * The queries for the best participants and teams use this default and do not have the count in
 * their keys. A query for another count would need it there, or the two would share a cache entry.
 */
const MOST_SHOWN = 3;

/** From this day on challenges have records of the new kind. */
const NEW_RECORDS = new Date(2024, 3, 15);

/**
 * A user can be in the records of a team, a site and a company for the same challenge. Asking only
 * for teams keeps it from being listed once for each. The month in `NEW_RECORDS` counts from 0, so
 * 3 is April.
 */
export const fetchPastChallenges = (uid: string) =>
  readRecords<GroupChallenge>(OLD, {
    where: [
      ['members', 'array-contains', uid],
      ['groupType', '==', 'team'],
      ['timestamp', '<', Timestamp.fromDate(NEW_RECORDS)],
    ],
  });

/** How all of the user's groups did in one challenge. */
export const fetchPastChallengesById = (uid: string, challengeId: string) =>
  readRecords<GroupChallenge>(OLD, {
    where: [
      ['members', 'array-contains', uid],
      ['challengeId', '==', challengeId],
    ],
  });

/**
 * The current time is taken at each fetch, so a challenge that ends later is missing until the
 * list is fetched again.
 */
export const fetchPastChallengesNew = (uid: string) =>
  readRecords<PastChallenge>(NEW, {
    where: [
      ['participants', 'array-contains', uid],
      ['endTimestamp', '<=', Timestamp.now()],
    ],
  });

export const fetchPastChallengesByIdNew = (id: string) => readRecord<PastChallenge>([...NEW, id]);

export const fetchChallengeParticipant = (challengeId: string, uid: string) =>
  readRecord<ChallengeParticipant>([...NEW, challengeId, 'publicProfiles', uid]);

export async function fetchBestChallengeParticipants(challengeId: string, count = MOST_SHOWN) {
  const found = await documents.readAll<ChallengeParticipant>([...NEW, challengeId, 'publicProfiles'], {
    order: { by: 'seedlingsEarned', direction: 'desc' },
    limit: count,
  });
  // The record's id is the participant's uid, as the path in `fetchChallengeParticipant` shows. It
  // comes after the spread so that it wins over an `id` in the data.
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
  // TanStack Query does not accept undefined as a result, so an empty list becomes null.
  return challenge ?? null;
}

export const pastChallengesQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: ['pastChallenges', uid],
    queryFn: uid ? () => fetchPastChallenges(uid) : skipToken,
  });

export const pastChallengesNewQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: ['pastChallengesNew', uid],
    queryFn: uid ? () => fetchPastChallengesNew(uid) : skipToken,
  });

/**
 * The key begins like that of `pastChallengesQuery`, with a challenge in place of the user.
 * Invalidating `['pastChallenges']` reaches both.
 */
export const challengeGroupsQuery = (uid: string, challengeId: string) =>
  queryOptions({
    queryKey: ['pastChallenges', challengeId],
    queryFn: () => fetchPastChallengesById(uid, challengeId),
  });

/**
 * Holds one record, while `pastChallengesNewQuery` holds a list under the same first part of the
 * key. Code that goes through the cache by that part meets both shapes.
 */
export const pastChallengeQuery = (challengeId: string) =>
  queryOptions({
    queryKey: ['pastChallengesNew', challengeId],
    queryFn: () => fetchPastChallengesByIdNew(challengeId),
  });

/**
 * The key needs the uid as well as the challenge, because each participant has a separate result.
 */
export const participantQuery = (uid: string, challengeId: string) =>
  queryOptions({
    queryKey: ['challengePP', uid, challengeId],
    queryFn: () => fetchChallengeParticipant(challengeId, uid),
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

/**
 * Until the customer is known, the query stays pending. After that, null means that no challenge
 * is scheduled.
 */
export const upcomingChallengeQuery = (customer: string | undefined) =>
  queryOptions({
    queryKey: ['upcoming-challenge', customer],
    queryFn: customer ? () => getUpcomingChallenge(customer) : skipToken,
  });
