import { fetchDefaultCountry } from '@sylva/i18n';
import { documents, errorReports, listenToForeground } from '@sylva/platform';
import type { Profile } from '@sylva/types';
import { wait } from '@sylva/util';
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
 * Waits until it is certain that the account outlives its document. If it is deleted too, a fresh token is refused, and
 * that ends the session. `isAwaited` says whether anybody still wants to know.
 */
async function awaitSurvival(isAwaited: () => boolean) {
  let found = 0;
  while (found < TRIES && isAwaited()) {
    // Without a connection nobody knows.
    await getUserAuthToken(true).then(
      () => (found += 1),
      () => {},
    );
    await wait(PAUSE);
  }
}

/** Passes on a user's document, and repairs it once the server has said what it holds. */
function followDocument(uid: string, tell: (profile: Profile) => void): () => void {
  let hasRecord = false;
  let isWhole = false;
  let isKnown = false;
  let latest = 0;
  let stop = () => {};

  function pass(profile: Profile) {
    isKnown = true;
    tell(profile);
  }

  async function receive(found: Profile | undefined, isConfirmed: boolean) {
    const turn = ++latest;
    // A document that vanishes is made anew only if its account stays.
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
    stop = addProfileListener(uid, receive, (error) => {
      errorReports.reportError(error);
      // Whoever is refused the own document can at least sign in anew.
      if (!isKnown) pass({});
      stop = listenToForeground((isInForeground) => {
        if (!isInForeground) return;
        stop();
        listen();
      });
    });
  }

  listen();
  return () => {
    latest = NaN;
    stop();
  };
}

/** Tells the signed-in user's profile, now and after every change, and null when nobody is signed in. */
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

/** Keeps `profileState` up to date, and returns nothing: screens read that. `useStart` calls it, once. */
export function useProfile() {
  const setProfile = useSetAtom(profileState);
  useEffect(() => followProfile(setProfile), [setProfile]);
}

export const completeOnboarding = () => updateProfile({ completedOnboarding: true });
