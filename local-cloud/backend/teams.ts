/*
 * Creates and deletes teams and controls who enters or leaves them. Requests first pass the checks
 * for existence, lead and company, and then the shared group functions change the membership.
 * `admit` and `isOpenTo` also serve invitations, so both ways into a team follow the same company
 * rule.
 */
import { randomUUID } from 'node:crypto';
import { type Account, type Cloud, Refusal } from '../cloud';
import { companyOf, disband, type Group, groupWith, join, leave, userWith } from './groups';

type Body = Record<string, unknown>;

function existing(cloud: Cloud, id: unknown): Group {
  const group = groupWith(cloud, id);
  if (!group) throw new Refusal(404, 'There is no such group');
  return group;
}

/**
 * A missing group gives 404 and a group led by others 403. A group without `admins` has no lead,
 * so everybody is refused.
 */
function ledBy(cloud: Cloud, { uid }: Account, id: unknown): Group {
  const group = existing(cloud, id);
  if (!group.admins?.includes(uid)) throw new Refusal(403, 'Only a lead of the team may do this');
  return group;
}

export function createTeam(cloud: Cloud, { uid }: Account, { name, image, siteId }: Body) {
  const company = companyOf(cloud, userWith(cloud, uid)?.customer);
  if (!company) throw new Refusal(403, 'Only people of a company make teams');
  if (typeof name !== 'string' || !name.trim()) throw new Refusal(400, 'A team needs a name');
  const site = groupWith(cloud, siteId);
  // The site is optional, but a given one must be a site of the user's own company.
  if (siteId && (site?.type !== 'site' || site.customer !== company.customer))
    throw new Refusal(400, 'There is no such site');

  // A challenge that is not active counts as none, so the team starts with no habits.
  const challenge = company.teamChallenge?.active ? company.teamChallenge : undefined;
  // The creator is a lead from the start but becomes a member only through `join` below, hence the
  // empty list.
  const team = {
    id: randomUUID(),
    type: 'team' as const,
    customer: company.customer,
    name,
    image,
    site: site?.id,
    members: [],
    admins: [uid],
    isLocked: false,
    seedlingsEarnedPerMember: 0,
    challengeActive: !!challenge,
    challengeHabits: challenge?.habits ?? [],
  };
  // Stored before its id goes into the team lists of the company and the site, so that those lists
  // do not point to a missing document.
  cloud.documents.set(`groups/${team.id}`, team);
  for (const { id, teams = [] } of site ? [company, site] : [company])
    cloud.documents.update(`groups/${id}`, { teams: [...teams, team.id] });
  join(cloud, uid, team);
  return { groupId: team.id };
}

export const deleteGroup = (cloud: Cloud, sender: Account, { groupId }: Body) =>
  disband(cloud, ledBy(cloud, sender, groupId));

/** Whether the group belongs to one of the user's companies. New users have none yet and may join any group. */
export function isOpenTo(cloud: Cloud, { uid, customers }: Account, { customer }: Group): boolean {
  // Both the present company and those listed in the account count: with "birch" now and "oak" in
  // the list, groups of either are open.
  const current = userWith(cloud, uid)?.customer;
  return !current || [current, ...customers].includes(customer);
}

/** Adds the user to a group if that is allowed. `isInvited` opens a locked team. */
export function admit(cloud: Cloud, sender: Account, group: Group, isInvited = false) {
  // The company is checked even for invited users. An invitation lifts only the lock.
  if (!isOpenTo(cloud, sender, group)) throw new Refusal(403, 'This group belongs to another company');
  if (group.isLocked && !isInvited) throw new Refusal(403, 'Group is locked');
  join(cloud, sender.uid, group);
}

/** The company through whose identity provider, such as "oidc.birch", the user has signed in. */
function vouching(cloud: Cloud, { methods }: Account, authProvider: string): Group {
  // "oidc.birch" gives the customer "birch". The company must exist, and the whole provider name
  // must be among the account's sign-in methods.
  const company = companyOf(cloud, authProvider.split('.')[1]);
  if (!company || !methods.includes(authProvider)) throw new Refusal(403, 'No company vouches for you');
  return company;
}

/** Joins a site or a team, or the company through which the user has signed in. */
export function joinGroupOrTeam(cloud: Cloud, sender: Account, { authProvider, groupId, teamId }: Body) {
  const { uid } = sender;
  // A provider takes precedence over any ids in the request. `vouching` replaces the checks of
  // `admit` here.
  if (authProvider) {
    const company = vouching(cloud, sender, String(authProvider));
    join(cloud, uid, company);
    return { id: company.id };
  }
  // `teamId` wins if both are given; an empty one falls back to `groupId`.
  const group = existing(cloud, teamId || groupId);
  if (group.members.includes(uid)) throw new Refusal(400, 'User already a member');
  admit(cloud, sender, group);
  return { id: group.id };
}

/**
 * Needs no lead, because the user can only take out themselves.
 */
export const leaveGroup = (cloud: Cloud, { uid }: Account, { groupId }: Body) =>
  leave(cloud, uid, String(groupId));

export function removeMembers(cloud: Cloud, sender: Account, { groupId, members }: Body) {
  const { id } = ledBy(cloud, sender, groupId);
  if (!Array.isArray(members)) throw new Refusal(400, 'Whom?');
  // Goes through the ids one by one; an empty list changes nothing.
  for (const uid of members) leave(cloud, String(uid), id);
}
