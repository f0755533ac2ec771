import { isNetworkFailure, listenToConnection, listenToForeground, withinTime } from '@sylva/platform';
import { toastSlot } from '@sylva/ui-kit/toast';
import { isRecent, WEEK } from '@sylva/util';
import {
  focusManager,
  type InvalidateOptions,
  MutationCache,
  onlineManager,
  type Query,
  QueryClient,
} from '@tanstack/react-query';
import { persister } from './stored-records';

declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: {
      /** The records that the mutation makes stale, by the first part of their keys. Refetched before `onSuccess`. */
      stale?: readonly string[];
    };
  }
}

const MOST_RETRIES = 3;
const PAUSE = 5000;

// On phones React Query does not notice by itself that the app or the connection is back.
focusManager.setEventListener(listenToForeground);
onlineManager.setEventListener(listenToConnection);

/** Whether to send a request again that has failed so many times before. */
export const isWorthRetrying = (failures: number, error: Error) =>
  failures < MOST_RETRIES && !isNetworkFailure(error);

/** The server's records, as far as the device has seen them. */
export const queryClient: QueryClient = new QueryClient({
  mutationCache: new MutationCache({
    // A new attempt removes the error message of the one before.
    onMutate: () => {
      if (toastSlot.read()?.type === 'error') toastSlot.put();
    },
    onSuccess: (_data, _variables, _result, { meta }) => meta?.stale && makeStale(meta.stale),
  }),
  defaultOptions: {
    queries: {
      // Without a connection a request fails, and its screen can say so. By default it would wait for the connection.
      networkMode: 'always',
      refetchOnReconnect: true,
      gcTime: Infinity,
      // With 0, records from a time when the device's clock was ahead would not be refetched until that time.
      staleTime: -Infinity,
      retry: isWorthRetrying,
    },
    mutations: { networkMode: 'always' },
  },
});

/** Marks records as stale by the first part of their keys. Those on the screen are refetched now, others later. */
export const makeStale = (names: readonly string[], options?: InvalidateOptions): Promise<void> =>
  queryClient.invalidateQueries(
    { predicate: ({ queryKey }) => names.includes(String(queryKey[0])) },
    options,
  );

/** Whether a screen has asked for the record since the start. Until then it has no fetcher. */
export const canRefetch = ({ options }: Query) => options.queryFn !== undefined;

/** In milliseconds. Whatever is missing after this time, the next screen loads by itself. */
const PATIENCE = 3000;

/** Waits for `work` to end, but only for a few seconds. Ignores its failure, which is handled where `work` began. */
export const awaitBriefly = (work: Promise<unknown>) => withinTime(PATIENCE, work).catch(() => {});

/** Options for a query that a screen cannot do without: it is sent every few seconds until there is an answer. */
export const UNTIL_KNOWN = {
  refetchInterval: ({ state: { data } }: { state: { data?: unknown } }) => data === undefined && PAUSE,
};

/**
 * Records are kept on the device for a week, even if their last refetch failed. Records with a short `gcTime`, such as
 * the rows of long lists, are not kept.
 */
const isWorthKeeping = ({ gcTime, state: { data, dataUpdatedAt } }: Query) =>
  gcTime === Infinity && data !== undefined && isRecent(dataUpdatedAt, WEEK);

/** How the records are kept on the device between two runs of the app. */
export const persistOptions = {
  persister,
  maxAge: WEEK,
  dehydrateOptions: { shouldDehydrateQuery: isWorthKeeping, shouldDehydrateMutation: () => false },
};

/** Forgets all records, on the device too. */
export function forgetRecords(): void {
  queryClient.clear();
  void persister.removeClient();
}
