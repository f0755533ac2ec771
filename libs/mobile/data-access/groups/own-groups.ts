import { useQuery } from '@tanstack/react-query';
import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { customerIdState, groupsState } from '../profile/profile';
import { makeStale } from '../server/query-client';
import { userIdState } from '../server/user';
import { EVERY_GROUP, mainGroupQuery, mySiteQuery, myTeamQuery } from './groups';

// Where the signed-in user belongs.

export const useMyCompany = () => useQuery(mainGroupQuery(useAtomValue(customerIdState)));

/** Null for none. */
export const useMySite = () =>
  useQuery(mySiteQuery(useAtomValue(userIdState), useAtomValue(customerIdState)));

/** Null for none. */
export const useMyTeam = () =>
  useQuery(myTeamQuery(useAtomValue(userIdState), useAtomValue(customerIdState)));

/** Keeps that up to date when somebody else, or the user on another device, changes it. */
export function useGroupChanges() {
  const store = useStore();
  useEffect(() => {
    let known = store.get(groupsState).join();
    return store.sub(groupsState, () => {
      const groups = store.get(groupsState).join();
      // After the user's own change they are being fetched already, and a screen waits for that.
      if (groups !== known) void makeStale(EVERY_GROUP, { cancelRefetch: false });
      known = groups;
    });
  }, [store]);
}
