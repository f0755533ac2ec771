import { isNetworkFailure, listenToConnection, listenToForeground, withinTime } from '@sylva/platform';
import { toastSlot } from '@sylva/ui-kit/toast';
import { WEEK } from '@sylva/util';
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
      /** What the change makes stale: the first part of the keys. It is fetched again before `onSuccess`. */
      stale?: readonly string[];
    };
  }
}

const MOST_RETRIES = 3;
const PAUSE = 5000;

// On a phone the library notices neither by itself.
focusManager.setEventListener(listenToForeground);
onlineManager.setEventListener(listenToConnection);

/** The server's records, as far as the device has seen them. */
export const queryClient: QueryClient = new QueryClient({
  mutationCache: new MutationCache({
    // The failure of one try says nothing about the next.
    onMutate: () => {
      if (toastSlot.read()?.type === 'error') toastSlot.put();
    },
    onSuccess: (_data, _variables, _result, { meta }) => meta?.stale && makeStale(meta.stale),
  }),
  defaultOptions: {
    queries: {
      // Without a connection a request fails, and its screen can say so. The library would wait in silence.
      networkMode: 'always',
      refetchOnReconnect: true,
      gcTime: Infinity,
      retry: (failures, error) => failures < MOST_RETRIES && !isNetworkFailure(error),
    },
    mutations: { networkMode: 'always' },
  },
});

/** Has the records fetched again whose keys begin with one of these names: those in sight now, the others when needed. */
export const makeStale = (names: readonly string[], options?: InvalidateOptions): Promise<void> =>
  queryClient.invalidateQueries(
    { predicate: ({ queryKey }) => names.includes(String(queryKey[0])) },
    options,
  );

/** Whether a screen has asked for the record since the start. Until then it has no fetcher. */
export const canRefetch = ({ options }: Query) => options.queryFn !== undefined;

/** Nobody waits longer to see the next screen, which learns the rest by itself. */
const PATIENCE = 3000;

/** Waits for something in the background, for a while. A failure is for those to deal with who have begun it. */
export const awaitBriefly = (work: Promise<unknown>) => withinTime(PATIENCE, work).catch(() => {});

/** Added to a query, has it asked again until there is an answer: for what a screen cannot do without. */
export const UNTIL_KNOWN = {
  refetchInterval: ({ state: { data } }: { state: { data?: unknown } }) => data === undefined && PAUSE,
};

/**
 * A record whose last refetch failed is still the best there is, for some days. What is soon dropped again, such as the
 * rows of long lists, does not outlive the app either.
 */
const isWorthKeeping = ({ gcTime, state: { data, dataUpdatedAt } }: Query) =>
  gcTime === Infinity && data !== undefined && Date.now() - dataUpdatedAt < WEEK;

/** How the records outlive the app. */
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
