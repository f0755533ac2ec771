import { documents, errorReports, isNetworkFailure, isRefusal, PLANT_SEEDLINGS_API } from '@sylva/platform';
import type { ProjectId, Timestamp } from '@sylva/types';
import { isRecent, MINUTE, SyError, SyErrorCode } from '@sylva/util';
import { mutationOptions, queryOptions, skipToken, useQuery } from '@tanstack/react-query';
import { atom, useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { habitatsRestoredState, plantedTreesHaldenState, plantedTreesState } from '../profile/profile';
import { accepted, LONG_TIME_LIMIT, sendAsUser } from '../server/backend';
import { awaitBriefly, makeStale, queryClient } from '../server/query-client';
import { readRecord, readRecords } from '../server/records';
import { forUser, getUser, userIdState } from '../server/user';

/** One credit or debit of somebody's seedlings. */
export interface Seedling {
  id: string;
  uid: string;
  /** Negative for a planting. */
  amount: number;
  /** Of a planting: seedlings per tree or square metre, and the project. */
  cost?: number;
  offsetProject?: ProjectId;
  /** Of a reward: what was read or watched. */
  contentId?: string;
  timestamp: Timestamp;
}

/** Trees, or square metres of habitat, in each project. */
export type Planted = Partial<Record<ProjectId, number>>;

const SEEDLINGS = ['seedlings'];

const readLedger = (...where: NonNullable<documents.Query['where']>) =>
  readRecords<Seedling>(SEEDLINGS, { where });

export const fetchSeedling = (id: string) => readRecord<Seedling>([...SEEDLINGS, id]);

/** What everybody together has planted. */
export const fetchTotalSeedlingsPlanted = async () =>
  (await readRecord<Planted>([...SEEDLINGS, 'allSeedlings'])) ?? {};

/** The user's plantings, the largest first. */
export const getTreesPlanted = (uid: string) => readLedger(['uid', '==', uid], ['amount', '<', 0]);

const rewardsFor = (contentId: string, uid: string) =>
  readLedger(['contentId', '==', contentId], ['uid', '==', uid]);

/** Whether the signed-in user was rewarded for this content. */
export const hasViewedContent = async (contentId: string) =>
  (await rewardsFor(contentId, getUser().uid)).length > 0;

export async function fetchSeedlingByContentReward(contentId: string, uid: string) {
  const [reward, ...others] = await rewardsFor(contentId, uid);
  if (others.length)
    errorReports.reportError(`Multiple seedlings found for contentId ${contentId} and uid ${uid}`);
  return reward ?? null;
}

interface Planting {
  project: ProjectId;
  /** Seedlings. */
  amount: number;
}

const plantingFailure = (error: unknown) =>
  isNetworkFailure(error) ? new SyError(SyErrorCode.plantSeedlingsNoInternet) : error;

/** Spends seedlings on a project. */
export async function plantSeedlings(planting: Planting): Promise<void> {
  try {
    const answer = await sendAsUser(PLANT_SEEDLINGS_API, planting, { timeLimit: LONG_TIME_LIMIT });
    accepted(answer, answer.statusText);
  } catch (error) {
    throw plantingFailure(error);
  }
}

/** How many plantings of the same amount in the same project the user has. */
const countPlantings = ({ project, amount }: Planting) =>
  forUser(
    documents.count(SEEDLINGS, {
      where: [
        ['uid', '==', getUser().uid],
        ['offsetProject', '==', project],
        ['amount', '==', -amount],
      ],
    }),
  ).catch((error) => {
    throw plantingFailure(error);
  });

/** How long after a failure an equal planting counts as another attempt, in milliseconds. */
const RETRY_PERIOD = 10 * MINUTE;

/**
 * Plants, but never twice. If an answer is lost, the backend may have planted anyway, so this compares the number of
 * equal plantings before and after. After a failure that leaves the result open, the number from before stays in the
 * query cache for the next attempt, even if the app restarts. It is not kept earlier: who leaves while the planting is
 * under way sees its result in the forest, and the next planting is a new one.
 */
async function plantOnce(planting: Planting): Promise<void> {
  const queryKey = [BEGUN_PLANTING, planting.project, planting.amount];
  const present = await countPlantings(planting);
  const { data: before = present, dataUpdatedAt = 0 } = queryClient.getQueryState<number>(queryKey) ?? {};
  queryClient.removeQueries({ queryKey });
  if (present > before && isRecent(dataUpdatedAt, RETRY_PERIOD)) return;
  await plantSeedlings(planting).catch(async (failure) => {
    if (!isRefusal(failure)) queryClient.setQueryData(queryKey, present);
    if ((await countPlantings(planting)) <= present) throw failure;
    queryClient.removeQueries({ queryKey });
  });
}

/** How the keys of these records begin. */
const LEDGER = 'seedlings';
const CONTENT_REWARD = 'content-reward';
const PLANTED = 'planted-trees';
const TOTAL = 'totalSeedlingsPlanted';
const BEGUN_PLANTING = 'begun-planting';

export const seedlingQuery = (id: string) =>
  queryOptions({
    queryKey: [LEDGER, id],
    queryFn: () => fetchSeedling(id),
    // The list of the user's plantings may have the record already, even without a connection.
    initialData: () =>
      queryClient.getQueryData(plantedTreesQuery(undefined).queryKey)?.find((planting) => planting.id === id),
  });

/** The reward that the user has had for some content, if any. */
export const rewardedContentQuery = (contentId: string, uid: string | undefined) =>
  queryOptions({
    queryKey: [LEDGER, 'byContentReward', uid, contentId],
    queryFn: uid ? () => fetchSeedlingByContentReward(contentId, uid) : skipToken,
  });

export const hasViewedContentQuery = (contentId: string) =>
  queryOptions({
    queryKey: [CONTENT_REWARD, contentId],
    queryFn: () => hasViewedContent(contentId),
    // What is earned stays earned.
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  });

/** Refetches whether the user has had the reward for some content. */
export function refreshContentReward(contentId: string) {
  void queryClient.invalidateQueries({ queryKey: hasViewedContentQuery(contentId).queryKey });
  void queryClient.invalidateQueries({ queryKey: rewardedContentQuery(contentId, getUser().uid).queryKey });
}

export const totalPlantedQuery = queryOptions({
  queryKey: [TOTAL],
  queryFn: fetchTotalSeedlingsPlanted,
});

export const plantedTreesQuery = (uid: string | undefined) =>
  queryOptions({ queryKey: [PLANTED], queryFn: uid ? () => getTreesPlanted(uid) : skipToken });

/** Trees and square metres of all projects. */
const plantedState = atom(
  (get) => get(plantedTreesState) + get(plantedTreesHaldenState) + get(habitatsRestoredState),
);

/** The user's plantings. Refetched whenever the total in the profile changes, as after a planting on another device. */
export function usePlantings() {
  const planted = useAtomValue(plantedState);
  const known = useRef(planted);
  useEffect(() => {
    if (planted !== known.current) void makeStale([PLANTED]);
    known.current = planted;
  }, [planted]);
  return useQuery(plantedTreesQuery(useAtomValue(userIdState)));
}

export const plantSeedlingsMutation = mutationOptions({
  mutationKey: ['plant-seedlings'],
  mutationFn: plantOnce,
  // Even if the request failed, the backend may have planted.
  onSettled: () => awaitBriefly(makeStale([PLANTED, TOTAL])),
});
