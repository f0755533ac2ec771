import { randomUUID } from 'node:crypto';
import { type Account, type Cloud, Refusal } from '../cloud';
import { companyOf, disband, type Group, groupWith, join, leave, leaveForGood, userWith } from './groups';

type Body = Record<string, unknown>;

function existing(cloud: Cloud, id: unknown): Group {
  const group = groupWith(cloud, id);
  if (!group) throw new Refusal(404, 'There is no such group');
  return group;
}

function ledBy(cloud: Cloud, { uid }: Account, id: unknown): Group {
  const group = existing(cloud, id);
  if (!group.admins?.includes(uid)) throw new Refusal(403, 'Only a lead of the team may do this');
  return group;
}

export function createTeam(cloud: Cloud, { uid }: Account, { name, image, siteId }: Body) {
  const customer = userWith(cloud, uid)?.customer;
  const company = companyOf(cloud, customer);
  if (!customer || !company || typeof name !== 'string' || !name.trim())
    throw new Refusal(400, 'No such team');
  const id = randomUUID();
  const challenge = company.teamChallenge?.active ? company.teamChallenge : undefined;
  const team = {
    id,
    type: 'team' as const,
    customer,
    name,
    image,
    site: siteId,
    members: [],
    admins: [uid],
    isLocked: false,
    seedlingsEarnedPerMember: 0,
    challengeActive: !!challenge,
    challengeHabits: challenge?.habits ?? [],
  };
  cloud.documents.set(`groups/${id}`, team);
  for (const above of [company.id, siteId])
    if (above && groupWith(cloud, above))
      cloud.documents.update(`groups/${above}`, { teams: [...(existing(cloud, above).teams ?? []), id] });
  join(cloud, uid, existing(cloud, id));
  return { groupId: id };
}

export const deleteGroup = (cloud: Cloud, sender: Account, { groupId }: Body) =>
  disband(cloud, ledBy(cloud, sender, groupId).id);

/** Joins a site or a team, or the company whose identity provider vouches for the user. */
export function joinGroupOrTeam(cloud: Cloud, { uid }: Account, { authProvider, groupId, teamId }: Body) {
  const group = authProvider
    ? companyOf(cloud, String(authProvider).split('.')[1])
    : existing(cloud, teamId || groupId);
  if (!group) throw new Refusal(404, 'There is no such company');
  const customer = userWith(cloud, uid)?.customer;
  if (customer && customer !== group.customer)
    throw new Refusal(403, 'This group belongs to another company');
  if (group.members.includes(uid)) {
    if (authProvider) return { id: group.id };
    throw new Refusal(400, 'User already a member');
  }
  if (group.isLocked) throw new Refusal(403, 'Group is locked');
  join(cloud, uid, group);
  return { id: group.id };
}

export const leaveGroup = (cloud: Cloud, { uid }: Account, { groupId }: Body) =>
  leaveForGood(cloud, uid, existing(cloud, groupId).id);

export function removeMembers(cloud: Cloud, sender: Account, { groupId, members }: Body) {
  const { id } = ledBy(cloud, sender, groupId);
  for (const uid of members as string[]) leave(cloud, uid, id);
}
