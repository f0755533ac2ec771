import { documents, pictures } from '@sylva/platform';
import type { Profile, PublicProfile } from '@sylva/types';
import { queryOptions, skipToken } from '@tanstack/react-query';
import { readRecord } from '../server/records';
import { getUser } from '../server/user';

type Fields = documents.Fields;

export const privateOf = (uid: string) => ['users', uid];
const publicOf = (uid: string) => ['publicProfiles', uid];
const publicIn = (groupId: string, uid: string) => ['groups', groupId, ...publicOf(uid)];

/**
 * Listens to a user's own document. Begins with the copy on the device, if there is one; `isConfirmed` is true once the
 * server has answered. An error ends the listening.
 */
export const addProfileListener = documents.listenToUser<Profile>;

export const getProfile = (uid: string) => readRecord<Profile>(privateOf(uid));

/** The signed-in user's document, with the name of the account. */
export async function getUserProfile(): Promise<Profile & { displayName?: string }> {
  const { uid, displayName } = getUser();
  return { ...(await getProfile(uid)), displayName };
}

// The functions below write the signed-in user's own documents. An update replaces whole fields, and fails without a
// document; a name such as "offset.seedlings" means a field inside a map. A merge also keeps the other fields inside
// maps, and creates a missing document.

export const updateProfile = async (fields: Fields) => documents.update(privateOf(getUser().uid), fields);

/** Like `updateProfile`, but does not wait for the server. Without a connection the change is sent later. */
export const updateProfileLater = (fields: Fields) => documents.queueUpdate(privateOf(getUser().uid), fields);

export const deleteProfileField = (name: string) => updateProfile({ [name]: documents.deleteField() });

export const mergeProfileData = async (fields: Fields) => documents.merge(privateOf(getUser().uid), fields);

export const updatePublicProfile = async (fields: Fields) =>
  documents.update(publicOf(getUser().uid), fields);

export const mergePublicProfileData = async (fields: Fields) =>
  documents.merge(publicOf(getUser().uid), fields);

/** Each group has a copy of its members' public profiles. */
export const updateGroupPublicProfile = async (groupId: string, fields: Fields) =>
  documents.update(publicIn(groupId, getUser().uid), fields);

const readPublic = async (path: string[], uid: string): Promise<PublicProfile> => ({
  ...(await documents.read<PublicProfile>(path)),
  id: uid,
});

export const getPublicProfile = (uid: string) => readPublic(publicOf(uid), uid);

export const getGroupPublicProfile = (groupId: string, uid: string) =>
  readPublic(publicIn(groupId, uid), uid);

/** Gives the address of the uploaded picture. */
export const uploadProfileImage = (uid: string, uri: string) =>
  pictures.upload(`images/users/${uid}/profilePicture.jpg`, uri);

export const publicProfileQuery = (uid: string | undefined) =>
  queryOptions({
    queryKey: ['public-profile', uid],
    queryFn: uid ? () => getPublicProfile(uid) : skipToken,
  });

export const groupPublicProfileQuery = (groupId: string | undefined, uid: string | undefined) =>
  queryOptions({
    queryKey: ['group-public-profile', `${uid}${groupId}`],
    queryFn: groupId && uid ? () => getGroupPublicProfile(groupId, uid) : skipToken,
  });
