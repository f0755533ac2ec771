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

/** Learns anew what others see of the user: in the public profile, in each group's copy of it and on the boards. */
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
  /** Where it lies on this device. */
  uri: string;
}

/** Shows the user with another picture to everybody. Fails when a group lacks its copy of the profile. */
export async function changeProfilePicture({ uid, groups, uri }: NewPicture): Promise<void> {
  const profilePicture = await forUser(uploadProfileImage(uid, uri));
  try {
    await forUser(updatePublicProfile({ profilePicture }));
    await forUser(Promise.all(groups.map((id) => updateGroupPublicProfile(id, { profilePicture }))));
  } finally {
    void refreshPublicProfile(uid, groups);
  }
}
