import type { Cloud } from '../cloud';
import type { Found } from '../documents/documents';

/** A company, a site or a team, as far as the backend reads it. */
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
  teamChallenge?: { active: boolean; habits: string[] };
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

export const groupWith = (cloud: Cloud, id: unknown) => cloud.documents.get<Group>(`groups/${String(id)}`);

export const userWith = (cloud: Cloud, uid: string) => cloud.documents.get<User>(`users/${uid}`);

export const companyOf = (cloud: Cloud, customer: string | undefined): Group | undefined =>
  cloud.documents.find<Group>('groups', ['customer', '==', customer], ['type', '==', 'mainGroup'])[0]?.data;

/** The groups that the user belongs to. */
export const groupsOf = (cloud: Cloud, uid: string): Found<Group>[] =>
  cloud.documents.find<Group>('groups', ['members', 'array-contains', uid]);

/** Each member's seedlings count for the team, so its average changes with its members too. */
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

/** Removes a team, and every trace of it from its members, its company and its site. */
export function disband(cloud: Cloud, team: string) {
  const group = groupWith(cloud, team);
  for (const uid of group?.members ?? []) leave(cloud, uid, team);
  for (const { path, data } of cloud.documents.find<Group>('groups', ['teams', 'array-contains', team]))
    cloud.documents.update(path, { teams: without(data.teams, team) });
  for (const { path } of cloud.documents.find('groupInvites', ['group', '==', team]))
    cloud.documents.remove(path);
  cloud.documents.remove(`groups/${team}`);
}

/** Takes the user out of a group. A team that loses its last lead gets the next member as one. */
export function leave(cloud: Cloud, uid: string, id: string) {
  const group = groupWith(cloud, id);
  if (!group?.members.includes(uid)) return;
  const members = without(group.members, uid);
  const admins = without(group.admins, uid);
  cloud.documents.update(`groups/${id}`, {
    members,
    ...(group.type === 'team' && { admins: admins.length ? admins : members.slice(0, 1) }),
  });
  cloud.documents.remove(`groups/${id}/publicProfiles/${uid}`);
  const user = userWith(cloud, uid);
  if (user) cloud.documents.update(`users/${uid}`, { groups: without(user.groups, id) });
  updateAverage(cloud, id);
}

/** Leaves a team, which ends with its last member. */
export function leaveForGood(cloud: Cloud, uid: string, id: string) {
  leave(cloud, uid, id);
  const group = groupWith(cloud, id);
  if (group?.type === 'team' && !group.members.length) disband(cloud, id);
}

/** Brings the user into a group, out of the one of the same kind before, and into its company. */
export function join(cloud: Cloud, uid: string, group: Group) {
  const company = companyOf(cloud, group.customer);
  if (company && group.type !== 'mainGroup' && !company.members.includes(uid)) join(cloud, uid, company);

  for (const { id, data } of groupsOf(cloud, uid))
    if (data.type === group.type && id !== group.id) leaveForGood(cloud, uid, id);

  const profile = cloud.documents.get(`publicProfiles/${uid}`);
  const user = userWith(cloud, uid);
  cloud.documents.update(`groups/${group.id}`, {
    members: [...without(groupWith(cloud, group.id)?.members, uid), uid],
  });
  cloud.documents.set(`groups/${group.id}/publicProfiles/${uid}`, {
    displayName: profile?.displayName,
    profilePicture: profile?.profilePicture,
    seedlingsEarned: 0,
  });
  cloud.documents.update(`users/${uid}`, {
    customer: group.customer,
    groups: [...without(user?.groups, group.id), group.id],
  });
  updateAverage(cloud, group.id);
}
