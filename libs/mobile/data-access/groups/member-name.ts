import type { PublicProfile } from '@sylva/types';
import { generateRandomName, MINUTE } from '@sylva/util';
import { useQueries, useQuery, type UseQueryResult } from '@tanstack/react-query';
import { atom } from 'jotai';
import { publicProfileQuery } from '../profile/user-records';
import { userIdState } from '../server/user';
import { displayNameState } from './display-name';

/** The signed-in user's name. Without one, it is the same made-up name that others see. */
export const ownNameState = atom(
  (get) => get(displayNameState) || generateRandomName(get(userIdState) ?? ''),
);

/** A member's name, or a made-up one if the profile has none or cannot be read. Undefined while the profile loads. */
const nameOf = (uid: string, { data, isPending }: UseQueryResult<PublicProfile>) =>
  isPending ? undefined : data?.displayName || generateRandomName(uid);

/** The members' names, in the order of `uids`. */
export const useMemberNames = (uids: readonly string[]): (string | undefined)[] =>
  useQueries({ queries: uids.map(publicProfileQuery) }).map((profile, place) =>
    nameOf(uids[place]!, profile),
  );

interface Listed {
  /** The member's record from the list. */
  member: PublicProfile;
  /** When the list was fetched, in milliseconds. */
  since: number;
  /** Milliseconds to keep the name after its row is gone. Without a limit, long lists would fill the device. */
  gcTime?: number;
}

/** The name of a member in a list. Fetched only if the list does not contain it, or is more than a minute old. */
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
