import type { Cloud } from '../cloud';
import type { Condition, Found } from '../documents/documents';

/** A company, a site or a team, with the fields that the backend reads. */
export interface Group {
  id: string;
  type: 'mainGroup' | 'site' | 'team';
  customer: string;
  name?: string;
  members: string[];
  admins?: string[];
  isLocked?: boolean;
  site?: string;
  teams?: string[];
  seedlingsEarned?: number;
  reviews?: { totalReviews: number };
  theme?: { id?: string };
  projectProvider?: string;
  teamChallenge?: { active: boolean; habits: string[]; startTimestamp?: Date };
  challengeActive?: boolean;
  challengeHabits?: string[];
}

export interface User {
  customer?: string;
  groups?: string[];
  seedlingsEarned?: number;
  offset?: Record<string, number>;
  timeZone?: number;
}

/** The document with an id from a request. An id with a slash could name another place, so it finds nothing. */
export const documentWith = <T>(cloud: Cloud, collection: string, id: unknown): T | undefined =>
  typeof id === 'string' && !id.includes('/') ? cloud.documents.get<T>(`${collection}/${id}`) : undefined;

export const groupWith = (cloud: Cloud, id: unknown) => documentWith<Group>(cloud, 'groups', id);

export const userWith = (cloud: Cloud, uid: string) => cloud.documents.get<User>(`users/${uid}`);

export const companyOf = (cloud: Cloud, customer = ''): Group | undefined =>
  cloud.documents.find<Group>('groups', ['customer', '==', customer], ['type', '==', 'mainGroup'])[0]?.data;

/** The groups that the user belongs to, at every company that knows the user. */
export const groupsOf = (cloud: Cloud, uid: string, ...conditions: Condition[]): Found<Group>[] =>
  cloud.documents.find<Group>('groups', ['members', 'array-contains', uid], ...conditions);

/** The user's groups at the company that the app shows to the user now. */
export const currentGroupsOf = (cloud: Cloud, uid: string): Found<Group>[] =>
  groupsOf(cloud, uid, ['customer', '==', userWith(cloud, uid)?.customer ?? '']);

/** Works out a team's average again, after its members or their seedlings have changed. */
export function updateAverage(cloud: Cloud, team: string) {
  const group = groupWith(cloud, team);
  if (group?.type !== 'team') return;
  const earned = cloud.documents
    .find<{ seedlingsEarned?: number }>(`groups/${team}/publicProfiles`)
    .reduce((sum, { data }) => sum + (data.seedlingsEarned ?? 0), 0);
  const average = group.members.length ? earned / group.members.length : 0;
  cloud.documents.update(`groups/${team}`, { seedlingsEarnedPerMember: Math.round(average * 10) / 10 });
}

const without = (list: string[] | undefined, gone: string) => (list ?? []).filter((each) => each !== gone);

function forget(cloud: Cloud, uid: string, group: string) {
  const user = userWith(cloud, uid);
  if (user) cloud.documents.update(`users/${uid}`, { groups: without(user.groups, group) });
}

/** Removes a team, and every trace of it from its members, its company and its site. */
export function disband(cloud: Cloud, { id, members }: Group) {
  for (const uid of members) forget(cloud, uid, id);
  for (const { path, data } of cloud.documents.find<Group>('groups', ['teams', 'array-contains', id]))
    cloud.documents.update(path, { teams: without(data.teams, id) });
  for (const { path } of cloud.documents.find('groupInvites', ['group', '==', id]))
    cloud.documents.remove(path);
  cloud.documents.remove(`groups/${id}`);
  delete cloud.state.pictures[`images/groups/${id}/groupAvatar.jpg`];
}

/** Takes the user out of a group. A team whose only lead leaves gets a new one. A team without members is deleted. */
export function leave(cloud: Cloud, uid: string, id: string) {
  const group = groupWith(cloud, id);
  if (!group?.members.includes(uid)) return;
  const members = without(group.members, uid);
  if (group.type === 'team' && !members.length) return disband(cloud, group);
  const admins = without(group.admins, uid);
  cloud.documents.update(`groups/${id}`, {
    members,
    ...(group.type === 'team' && { admins: admins.length ? admins : members.slice(0, 1) }),
  });
  cloud.documents.remove(`groups/${id}/publicProfiles/${uid}`);
  forget(cloud, uid, id);
  updateAverage(cloud, id);
}

/**
 * Adds the user to a group and its company. At each company a user is in one site and one team, so the user leaves the
 * one before. A user of two companies stays in the groups of both; the app shows those of `customer`.
 */
export function join(cloud: Cloud, uid: string, group: Group) {
  const { id, type, customer } = group;
  cloud.documents.update(`users/${uid}`, { customer });
  if (group.members.includes(uid)) return;
  const company = companyOf(cloud, customer);
  if (company && type !== 'mainGroup') join(cloud, uid, company);
  for (const before of groupsOf(cloud, uid, ['customer', '==', customer], ['type', '==', type]))
    leave(cloud, uid, before.id);

  const profile = cloud.documents.get(`publicProfiles/${uid}`);
  cloud.documents.update(`groups/${id}`, { members: [...group.members, uid] });
  cloud.documents.set(`groups/${id}/publicProfiles/${uid}`, {
    displayName: profile?.displayName,
    profilePicture: profile?.profilePicture,
    seedlingsEarned: 0,
  });
  cloud.documents.update(`users/${uid}`, { groups: [...without(userWith(cloud, uid)?.groups, id), id] });
  updateAverage(cloud, id);
}
