import { useQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';
import { mainGroupQuery, mySiteQuery, myTeamQuery } from './groups';
import { customerIdState } from './profile';
import { userIdState } from './user';

// Where the signed-in user belongs.

export const useMyCompany = () => useQuery(mainGroupQuery(useAtomValue(customerIdState)));

/** Null for none. */
export const useMySite = () =>
  useQuery(mySiteQuery(useAtomValue(userIdState), useAtomValue(customerIdState)));

/** Null for none. */
export const useMyTeam = () =>
  useQuery(myTeamQuery(useAtomValue(userIdState), useAtomValue(customerIdState)));
