import type { AppState } from '@sylva/data-access';

interface Known {
  state: AppState;
  /** Whether somebody is signed in whose profile has arrived. */
  hasProfile: boolean;
  /** The id of the user's company, if the user has one. */
  customer: string | undefined;
  /** Whether the company's record has arrived; "missing" if there is none, or none that the user may read. */
  mainGroup: 'awaited' | 'there' | 'missing';
  /** Whether a mailed link is being followed. */
  isSigningIn: boolean;
  /** Whether the screens that may be needed next are loaded. */
  hasScreens: boolean;
}

/**
 * Whether the start knows enough for the first screen. Drawn earlier, the sign-in screen would show to people who are
 * signed in, and hold them there.
 */
export function isStartDone({ state, customer, mainGroup, isSigningIn, hasScreens }: Known): boolean {
  if (state === 'loading' || !hasScreens) return false;
  return customer ? mainGroup !== 'awaited' : !isSigningIn;
}

/** Whether a sign-in by a mailed link has ended. Without a company, the user is then back at the sign-in screen. */
export const isSignInDone = ({ state, hasProfile, customer, mainGroup, hasScreens }: Known): boolean =>
  (state === 'ready' && hasScreens) ||
  (state === 'sign-in' && hasProfile && (!customer || mainGroup === 'missing'));
