import type { AppState } from '@sylva/data-access';

interface Known {
  state: AppState;
  /** Whether somebody is signed in whose profile has arrived. */
  hasProfile: boolean;
  /** The id of the user's company, if the user has one. */
  customer: string | undefined;
  /** Whether the company's record has arrived; "missing" when there is none to be had. */
  mainGroup: 'awaited' | 'there' | 'missing';
  /** Whether a mailed link is being followed. */
  isSigningIn: boolean;
  /** Whether the app has all that it may have to show next. */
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

/** Whether a sign-in by a mailed link has ended, in the app or in nothing; the sign-in screen then works again. */
export const isSignInDone = ({ state, hasProfile, customer, mainGroup, hasScreens }: Known): boolean =>
  (state === 'ready' && hasScreens) ||
  (state === 'sign-in' && hasProfile && (!customer || mainGroup === 'missing'));
