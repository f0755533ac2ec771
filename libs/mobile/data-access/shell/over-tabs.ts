import type { Routes, ScreenName } from '@sylva/navigation';
import { atom } from 'jotai';

/** A route with what it is opened with. */
export type Opening = { [Name in ScreenName]: { name: Name; params: Routes[Name] } }[ScreenName];

interface Waiting {
  opening: Opening;
  /** Whether the main tabs are on their way. They would take away all that is open before. */
  areTabsAwaited: boolean;
}

/** What `useOpenings` is to open. */
export const waitingOpeningsState = atom<Waiting[]>([]);

/** How long the tabs may come all the same after a failure, in milliseconds: seedlings bring them too. */
const PATIENCE = 3000;

/**
 * Opens a route over the main tabs. `onboarding` is the last step of it, if that is under way: the route then opens with
 * the tabs, or soon should the step fail. The screen that calls this need not last.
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
