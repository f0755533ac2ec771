import { fetchDefaultCountry } from '@sylva/i18n';
import { documents, errorReports, listenToForeground } from '@sylva/platform';
import type { Profile } from '@sylva/types';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { profileState } from './profile';
import { repairProfile } from './profile-repair';
import { addAuthStateListener } from './user';
import { addProfileListener, privateOf, updateProfile } from './users';

async function findPlace() {
  try {
    return await fetchDefaultCountry();
  } catch (error) {
    errorReports.reportError(error);
    return {};
  }
}

/** Passes on a user's document, and repairs it once the server has said what it holds. */
function followDocument(uid: string, tell: (profile: Profile) => void): () => void {
  let isWhole = false;
  let isKnown = false;
  let latest = 0;
  let stop = () => {};

  function pass(profile: Profile) {
    isKnown = true;
    tell(profile);
  }

  async function receive(stored: Profile = {}, isConfirmed: boolean) {
    const turn = ++latest;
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

/** Keeps `profileState` up to date. The shell mounts it, once. */
export function useProfile() {
  const setProfile = useSetAtom(profileState);
  useEffect(() => followProfile(setProfile), [setProfile]);
}

export const completeOnboarding = () => updateProfile({ completedOnboarding: true });
