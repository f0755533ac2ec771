import type { Routes, ScreenName } from '@sylva/navigation';
import { atom } from 'jotai';

/** A route's name and parameters. */
export type Opening = { [Name in ScreenName]: { name: Name; params: Routes[Name] } }[ScreenName];

interface Waiting {
  opening: Opening;
  /** Whether the route has to wait for the main tabs. When they appear, they close everything that was open before. */
  areTabsAwaited: boolean;
}

/** The routes that `useOpenings` has yet to open. */
export const waitingOpeningsState = atom<Waiting[]>([]);

/** Milliseconds to wait for the tabs if onboarding could not be ended: they also appear once the user has seedlings. */
const PATIENCE = 3000;

/**
 * Opens a route over the main tabs, even if the calling screen is gone by then. At the end of onboarding, pass the
 * request that ends it as `onboarding`: the route then waits for the tabs, or opens a few seconds after that request
 * has failed.
 */
export const openOverTabsState = atom(null, (_get, set, opening: Opening, onboarding?: Promise<unknown>) => {
  const waiting = { opening, areTabsAwaited: onboarding !== undefined };
  set(waitingOpeningsState, (all) => [...all, waiting]);
  const openAnyway = () =>
    set(waitingOpeningsState, (all) =>
      all.map((one) => (one === waiting ? { opening, areTabsAwaited: false } : one)),
    );
  onboarding?.catch(() => setTimeout(openAnyway, PATIENCE));
});
