import type { PublicProfile } from '@sylva/types';
import { generateRandomName, MINUTE } from '@sylva/util';
import { useQueries, useQuery, type UseQueryResult } from '@tanstack/react-query';
import { atom } from 'jotai';
import { publicProfileQuery } from '../profile/user-records';
import { userIdState } from '../server/user';
import { displayNameState } from './display-name';

/** What the user is called, at once: who has no name is greeted by the made-up one that the others see. */
export const ownNameState = atom(
  (get) => get(displayNameState) || generateRandomName(get(userIdState) ?? ''),
);

/** Who has no name, or none that can be read, has a made-up one. Nothing until that is known. */
const nameOf = (uid: string, { data, isPending }: UseQueryResult<PublicProfile>) =>
  isPending ? undefined : data?.displayName || generateRandomName(uid);

/** What members are called, in the same order. */
export const useMemberNames = (uids: readonly string[]): (string | undefined)[] =>
  useQueries({ queries: uids.map(publicProfileQuery) }).map((profile, place) =>
    nameOf(uids[place]!, profile),
  );

interface Listed {
  /** As a list has just brought it. */
  member: PublicProfile;
  /** When that was. */
  since: number;
  /** How long the name is kept once the row is gone. Long lists would fill the device. */
  gcTime?: number;
}

/** What a member in a list is called. Asks only for what the list does not say, or said a while ago. */
export function useListedName({ member, since, gcTime = Infinity }: Listed): string | undefined {
  const profile = useQuery({
    ...publicProfileQuery(member.id),
    initialData: member.displayName ? member : undefined,
    initialDataUpdatedAt: since,
    staleTime: MINUTE,
    gcTime,
  });
  return nameOf(member.id, profile);
}
