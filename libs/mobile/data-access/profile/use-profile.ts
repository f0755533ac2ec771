import { fetchDefaultCountry } from '@sylva/i18n';
import { documents, errorReports, listenToForeground } from '@sylva/platform';
import type { Profile } from '@sylva/types';
import { startOfToday, wait, withoutNulls } from '@sylva/util';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { addAuthStateListener, getUserAuthToken } from '../server/user';
import { profileState } from './profile';
import { repairProfile } from './profile-repair';
import { addProfileListener, privateOf, updateProfile } from './user-records';

async function findPlace() {
  try {
    return await fetchDefaultCountry();
  } catch (error) {
    errorReports.reportError(error);
    return {};
  }
}

/** The backend deletes an account up to half a minute after its document. */
const TRIES = 10;
const PAUSE = 3000;

/**
 * Waits until it is certain that the backend keeps the account although its document is gone. If it deletes the account
 * too, the request for a fresh token is refused, and that ends the session. Stops early when `isAwaited` returns false.
 */
async function awaitSurvival(isAwaited: () => boolean) {
  let freshTokens = 0;
  while (freshTokens < TRIES && isAwaited()) {
    // An attempt without a connection does not count.
    await getUserAuthToken(true).then(
      () => (freshTokens += 1),
      () => {},
    );
    await wait(PAUSE);
  }
}

/**
 * Passes on a user's document after each change. Repairs it once the server has confirmed what it contains, and again
 * when the user comes back on another day or in another time zone.
 */
function followDocument(uid: string, tell: (profile: Profile) => void): () => void {
  let hasRecord = false;
  let isWhole = false;
  let isKnown = false;
  let latest = 0;
  /** The day of the last repair. Undefined after an error. */
  let day: number | undefined;
  let stop = () => {};

  function pass(profile: Profile) {
    isKnown = true;
    tell(withoutNulls(profile));
  }

  async function receive(found: Profile | undefined, isConfirmed: boolean) {
    const turn = ++latest;
    // When the document is deleted, the account may follow. Only if it stays, the app goes on with an empty profile.
    if (!found && hasRecord) await awaitSurvival(() => turn === latest);
    if (turn !== latest) return;
    hasRecord = !!found;
    const stored = found ?? {};
    if (isWhole || !isConfirmed) return pass(stored);
    const repaired = await repairProfile(uid, stored, findPlace);
    // Meanwhile the document may have changed, or the user.
    if (turn !== latest) return;
    isWhole = !repaired;
    if (repaired) documents.merge(privateOf(uid), { ...repaired.changes }).catch(errorReports.reportError);
    pass(repaired?.profile ?? stored);
  }

  function listen() {
    isWhole = false;
    day = startOfToday();
    stop = addProfileListener(uid, receive, (error) => {
      errorReports.reportError(error);
      // If the server refuses the document, an empty profile at least leads to the sign-in screen.
      if (!isKnown) pass({});
      day = undefined;
    });
  }

  listen();
  const stopWaiting = listenToForeground((isInForeground) => {
    if (!isInForeground || day === startOfToday()) return;
    stop();
    listen();
  });
  return () => {
    // Nothing equals NaN, so a `receive` that is still running does nothing more.
    latest = NaN;
    stopWaiting();
    stop();
  };
}

/** Calls `tell` with the signed-in user's profile, now and after every change; with null when nobody is signed in. */
export function followProfile(tell: (profile: Profile | null) => void): () => void {
  let stop = () => {};
  const end = addAuthStateListener((user) => {
    stop();
    stop = user ? followDocument(user.uid, tell) : () => {};
    if (!user) tell(null);
  });
  return () => {
    end();
    stop();
  };
}

/** Keeps `profileState` up to date. Only `useStart` calls this; other components read `profileState`. */
export function useProfile() {
  const setProfile = useSetAtom(profileState);
  useEffect(() => followProfile(setProfile), [setProfile]);
}

export const completeOnboarding = () => updateProfile({ completedOnboarding: true });
