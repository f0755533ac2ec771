/*
 * Creates invitations to teams and handles the answers to them. An invitation is stored in
 * `groupInvites` either for a shared link or for one mailed address; only the mailed kind keeps an
 * address and opens a locked team. Showing, accepting and declining rest on one lookup: the id in
 * the request or, without one, the newest open invitation to the user's own address. An answer
 * from the invited user then settles a mailed invitation, so that it stops waiting.
 */
import { randomUUID } from 'node:crypto';
import { type Account, type Cloud, Refusal } from '../cloud';
import type { Found } from '../documents/documents';
import { deliver } from '../mail/deliver';
import { documentWith, type Group, groupWith } from './groups';
import { admit, isOpenTo } from './teams';

type Body = Record<string, unknown>;

interface Invitation {
  group: string;
  referrer: string;
  /** Whether the invitation also opens a locked team. */
  consumable: boolean;
  /** The invited address, until that user answers. A shared link has none. */
  email?: string;
  timestamp?: Date;
}

const nameOf = (cloud: Cloud, uid: string) =>
  cloud.documents.get<{ displayName?: string }>(`publicProfiles/${uid}`)?.displayName;

/**
 * A team that does not exist and a team without the sender both end in the same 403, because `?.`
 * gives undefined for a missing team.
 */
function teamOf(cloud: Cloud, { uid }: Account, id: unknown): Group {
  const team = groupWith(cloud, id);
  if (!team?.members.includes(uid)) throw new Refusal(403, 'Only members may invite');
  return team;
}

function invite(cloud: Cloud, invitation: Invitation): string {
  const id = randomUUID();
  // The time is set here for both kinds of invitation. `pending` needs it to find the latest one.
  cloud.documents.set(`groupInvites/${id}`, { ...invitation, timestamp: cloud.now() });
  return `${cloud.appUrl}/invite?id=${id}`;
}

export function createGroupInvite(cloud: Cloud, sender: Account, { groupId }: Body) {
  const { id } = teamOf(cloud, sender, groupId);
  return { inviteLink: invite(cloud, { group: id, referrer: sender.uid, consumable: false }) };
}

export const invitationMail = (to: string, referrer: string, team: string, link: string) => ({
  to,
  subject: `${referrer} invites you to ${team}`,
  text: `Hi there,\n\n${referrer} would like you to join the team ${team} in sylva. Small habits, real trees, and more fun together.`,
  link,
});

export function inviteUsersByEmail(cloud: Cloud, sender: Account, { teamId, emails }: Body) {
  const team = teamOf(cloud, sender, teamId);
  if (!Array.isArray(emails) || !emails.length) throw new Refusal(400, 'Whom?');
  const referrer = nameOf(cloud, sender.uid) ?? 'A colleague';
  // Each entry gets its own invitation and mail, so an address listed twice gets two. Only the
  // link for the first entry is returned.
  const [inviteLink] = emails.map(String).map((email) => {
    // Stored in lower case, because `pending` and `settle` compare it with the lower-cased address
    // of the account. The mail itself goes to the address as it was typed.
    const address = email.toLowerCase();
    const link = invite(cloud, { group: team.id, referrer: sender.uid, consumable: true, email: address });
    deliver(cloud, invitationMail(email, referrer, team.name ?? '', link));
    return link;
  });
  return { inviteLink };
}

/**
 * An invitation without a time counts as the oldest.
 */
const timeOf = ({ data }: Found<Invitation>) => data.timestamp?.getTime() ?? 0;

/** The latest invitation that was mailed to the user and is not answered yet. */
const pending = (cloud: Cloud, sender: Account): Found<Invitation> | undefined =>
  cloud.documents
    .find<Invitation>('groupInvites', ['email', '==', sender.email.toLowerCase()])
    .filter(({ data }) => {
      // Passes over teams that are gone, that the user is already in or that belong to another
      // company, so an older invitation can still come up.
      const team = groupWith(cloud, data.group);
      return team && !team.members.includes(sender.uid) && isOpenTo(cloud, sender, team);
    })
    .toSorted((one, other) => timeOf(other) - timeOf(one))[0];

export function fetchInvitation(cloud: Cloud, sender: Account) {
  const invitation = pending(cloud, sender)?.data;
  const team = invitation && groupWith(cloud, invitation.group);
  if (!team) return {};
  // Only the first habit of a running challenge is looked up. Without a running challenge `habit`
  // stays undefined.
  const [habit] = team.challengeActive ? (team.challengeHabits ?? []) : [];
  return {
    teamName: team.name,
    referrerName: nameOf(cloud, invitation.referrer),
    siteName: groupWith(cloud, team.site)?.name,
    teamMembers: team.members.length,
    challengeName: cloud.state.content.challenges?.find(({ attributes }) => attributes.uid === habit)
      ?.attributes.name,
  };
}

/** The invitation that a request names, or the one that waits for the user. */
function asked(cloud: Cloud, sender: Account, { groupInviteId }: Body): Found<Invitation> | undefined {
  if (!groupInviteId) return pending(cloud, sender);
  const data = documentWith<Invitation>(cloud, 'groupInvites', groupInviteId);
  const id = String(groupInviteId);
  return data && { path: `groupInvites/${id}`, id, data };
}

/** Marks a mailed invitation as answered. Its link still works, but no longer opens a locked team. */
function settle(cloud: Cloud, { email }: Account, { path, data }: Found<Invitation>) {
  // A shared link has no address and stays as it is for the next person. A mailed link that
  // somebody else uses also keeps waiting for the invited user.
  if (data.email === email.toLowerCase())
    cloud.documents.update(path, { email: undefined, consumable: false });
}

/** Accepts an invitation. The app also sends this after each sign-in through a company, so there may be none. */
export function consumeInvitation(cloud: Cloud, sender: Account, body: Body) {
  const invitation = asked(cloud, sender, body);
  // An unknown id is an error, but a user for whom nothing waits gets a plain `success: false`.
  if (!invitation && body.groupInviteId) throw new Refusal(404, 'There is no such invitation');
  const team = groupWith(cloud, invitation?.data.group);
  if (!invitation || !team) return { success: false };
  // Members skip `admit`, so accepting again succeeds. If `admit` refuses, its error ends the
  // request before `settle`, and the invitation stays open.
  if (!team.members.includes(sender.uid)) admit(cloud, sender, team, invitation.data.consumable);
  settle(cloud, sender, invitation);
  return { success: true };
}

/**
 * Declining never refuses: with an unknown id or nothing waiting it changes nothing and gives the
 * same empty answer.
 */
export function denyInvitation(cloud: Cloud, sender: Account, body: Body) {
  const invitation = asked(cloud, sender, body);
  if (invitation) settle(cloud, sender, invitation);
  return {};
}
