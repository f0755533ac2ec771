import { randomUUID } from 'node:crypto';
import { type Account, type Cloud, Refusal } from '../cloud';
import type { Found } from '../documents/documents';
import { deliver } from '../mail/deliver';
import { type Group, groupWith, join } from './groups';

type Body = Record<string, unknown>;

interface Invitation {
  group: string;
  referrer: string;
  /** Whether it still lets somebody in when the team is locked. */
  consumable: boolean;
  /** Whom it was mailed to; a shared link is for everybody. */
  email?: string;
}

const nameOf = (cloud: Cloud, uid: string) =>
  cloud.documents.get<{ displayName?: string }>(`publicProfiles/${uid}`)?.displayName;

function teamOf(cloud: Cloud, { uid }: Account, id: unknown): Group {
  const team = groupWith(cloud, id);
  if (!team?.members.includes(uid)) throw new Refusal(403, 'Only members may invite');
  return team;
}

function invite(cloud: Cloud, invitation: Invitation): string {
  const id = randomUUID();
  cloud.documents.set(`groupInvites/${id}`, { ...invitation });
  return `${cloud.appUrl}/invite?id=${id}`;
}

export function createGroupInvite(cloud: Cloud, sender: Account, { groupId }: Body) {
  const { id } = teamOf(cloud, sender, groupId);
  return { inviteLink: invite(cloud, { group: id, referrer: sender.uid, consumable: false }) };
}

export function inviteUsersByEmail(cloud: Cloud, sender: Account, { teamId, emails }: Body) {
  const team = teamOf(cloud, sender, teamId);
  const referrer = nameOf(cloud, sender.uid) ?? 'A colleague';
  const links = (emails as string[]).map((email) => {
    const address = email.toLowerCase();
    const link = invite(cloud, { group: team.id, referrer: sender.uid, consumable: true, email: address });
    deliver(cloud, {
      to: email,
      subject: `${referrer} invites you to ${team.name}`,
      text: `Hi there,\n\n${referrer} would like you to join the team ${team.name} in sylva. Small habits, real trees, and more fun together.`,
      link,
    });
    return link;
  });
  return { inviteLink: links[0] };
}

/** The latest invitation that was mailed to the user and is not answered yet. */
const pending = (cloud: Cloud, { uid, email }: Account): Found<Invitation> | undefined =>
  cloud.documents
    .find<Invitation>('groupInvites', ['email', '==', email.toLowerCase()])
    .findLast(({ data }) => groupWith(cloud, data.group)?.members.includes(uid) === false);

export function fetchInvitation(cloud: Cloud, sender: Account) {
  const invitation = pending(cloud, sender)?.data;
  const team = invitation && groupWith(cloud, invitation.group);
  if (!team) return {};
  const [habit] = team.challengeActive ? (team.challengeHabits ?? []) : [];
  return {
    teamName: team.name,
    referrerName: nameOf(cloud, invitation.referrer),
    siteName: team.site && groupWith(cloud, team.site)?.name,
    teamMembers: team.members.length,
    challengeName: cloud.state.content.challenges?.find(({ attributes }) => attributes.uid === habit)
      ?.attributes.name,
  };
}

function forget(cloud: Cloud, { email }: Account, { path, data }: Found<Invitation>) {
  if (data.email === email.toLowerCase()) cloud.documents.remove(path);
}

function asked(cloud: Cloud, sender: Account, { groupInviteId }: Body): Found<Invitation> | undefined {
  if (!groupInviteId) return pending(cloud, sender);
  const path = `groupInvites/${String(groupInviteId)}`;
  const data = cloud.documents.get<Invitation>(path);
  if (!data) throw new Refusal(404, { message: 'There is no such invitation' });
  return { path, id: String(groupInviteId), data };
}

/** Accepts an invitation. Everybody who signs in through a company asks this, invited or not. */
export function consumeInvitation(cloud: Cloud, sender: Account, body: Body) {
  const invitation = asked(cloud, sender, body);
  const team = invitation && groupWith(cloud, invitation.data.group);
  if (!team) return { success: false };
  if (team.isLocked && !invitation.data.consumable) throw new Refusal(403, { message: 'Group is locked' });
  if (!team.members.includes(sender.uid)) join(cloud, sender.uid, team);
  forget(cloud, sender, invitation);
  return { success: true };
}

export function denyInvitation(cloud: Cloud, sender: Account, body: Body) {
  const invitation = asked(cloud, sender, body);
  if (invitation) forget(cloud, sender, invitation);
  return {};
}
