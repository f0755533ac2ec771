import { useQuery } from '@tanstack/react-query';
import { useAtomValue, useStore } from 'jotai';
import { useEffect } from 'react';
import { customerIdState, groupsState } from '../profile/profile';
import { makeStale } from '../server/query-client';
import { userIdState } from '../server/user';
import { EVERY_GROUP, mainGroupQuery, mySiteQuery, myTeamQuery } from './groups';

// The groups of the signed-in user.

export const useMyCompany = () => useQuery(mainGroupQuery(useAtomValue(customerIdState)));

/** Null for none. */
export const useMySite = () =>
  useQuery(mySiteQuery(useAtomValue(userIdState), useAtomValue(customerIdState)));

/** Null for none. */
export const useMyTeam = () =>
  useQuery(myTeamQuery(useAtomValue(userIdState), useAtomValue(customerIdState)));

/** Refetches all groups when somebody else, or the user on another device, changes which ones the user belongs to. */
export function useGroupChanges() {
  const store = useStore();
  useEffect(() => {
    let known = store.get(groupsState).join();
    return store.sub(groupsState, () => {
      const groups = store.get(groupsState).join();
      // After the user's own change a refetch is running already, and a screen waits for it.
      if (groups !== known) void makeStale(EVERY_GROUP, { cancelRefetch: false });
      known = groups;
    });
  }, [store]);
}
