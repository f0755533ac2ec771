import {
  groupPublicProfileQuery,
  publicProfileQuery,
  updateGroupPublicProfile,
  updatePublicProfile,
  uploadProfileImage,
} from '../profile/user-records';
import { queryClient } from '../server/query-client';
import { forUser } from '../server/user';
import { topMembersQuery } from './groups';

/** Refetches what others see of the user: the public profile, each group's copy of it, and the leaderboards. */
export async function refreshPublicProfile(uid: string | undefined, groups: string[]): Promise<void> {
  const stale = [
    publicProfileQuery(uid),
    ...groups.flatMap((id) => [groupPublicProfileQuery(id, uid), topMembersQuery(id, uid)]),
  ];
  await Promise.all(stale.map(({ queryKey }) => queryClient.invalidateQueries({ queryKey })));
}

interface NewPicture {
  uid: string;
  groups: string[];
  /** The picture's address on this device. */
  uri: string;
}

/** Changes the user's picture in the public profile and in each group's copy of it. Fails if a group has no copy. */
export async function changeProfilePicture({ uid, groups, uri }: NewPicture): Promise<void> {
  const profilePicture = await forUser(uploadProfileImage(uid, uri));
  try {
    await forUser(updatePublicProfile({ profilePicture }));
    await forUser(Promise.all(groups.map((id) => updateGroupPublicProfile(id, { profilePicture }))));
  } finally {
    void refreshPublicProfile(uid, groups);
  }
}
