import type { Profile } from '@sylva/types';
import { atom } from 'jotai';
import { profileState } from '../profile/profile';
import {
  handledInviteState,
  hasQueriedCustomerHasSitesState,
  otaUpdateState,
  remoteConfigReadyState,
} from './shell-state';

/** What the app shows at its top level. */
export type AppState = 'loading' | 'sign-in' | 'onboarding' | 'ready';

interface Known {
  /** Whether the check for an update and the remote configuration are done. */
  isPrepared: boolean;
  profile: Profile | null | undefined;
  hasMainGroup: boolean;
  /** False while the sign-in screen must stay open. */
  isSignInDone: boolean;
}

export function appStateOf({ isPrepared, profile, hasMainGroup, isSignInDone }: Known): AppState {
  if (!isPrepared || profile === undefined) return 'loading';
  // The device may still keep the main group of a user who has no company any more.
  if (!profile?.customer || !hasMainGroup || !isSignInDone) return 'sign-in';
  return profile.completedOnboarding || profile.seedlingsEarned ? 'ready' : 'onboarding';
}

export const appState = atom((get) =>
  appStateOf({
    isPrepared: get(otaUpdateState).ready && get(remoteConfigReadyState),
    profile: get(profileState),
    hasMainGroup: get(hasQueriedCustomerHasSitesState),
    isSignInDone: get(handledInviteState),
  }),
);
