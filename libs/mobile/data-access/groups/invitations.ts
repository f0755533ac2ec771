import {
  CONSUME_INVITATION,
  CREATE_GROUP_INVITE,
  DENY_INVITATION,
  documents,
  FETCH_INVITATION,
  INVITE_BY_EMAIL,
  RefusedAnswer,
} from '@sylva/platform';
import { isValidEmail, withoutBlanks } from '@sylva/util';
import { mutationOptions, queryOptions, skipToken } from '@tanstack/react-query';
import { ask, sendAsUser } from '../server/backend';
import { EVERY_GROUP, forgetTopMembers } from './groups';
import { hasMe, settled } from './teams';

/** What an invitation link stands for. */
export interface GroupInvite {
  group: string;
  /** Who invited. */
  referrer: string;
  /** Whether it opens a locked team. */
  consumable?: boolean;
}

export async function getGroupInviteByID(id: string): Promise<GroupInvite> {
  const invite = await documents.read<GroupInvite>(['groupInvites', id]);
  if (!invite) throw new RefusedAnswer(404, `No group invite found with ID ${id}`);
  return invite;
}

export const groupInviteQuery = (id: string | undefined) =>
  queryOptions({ queryKey: ['group-invite', id], queryFn: id ? () => getGroupInviteByID(id) : skipToken });

/** A link that invites to a team. */
export const getInviteLink = async ({ groupId }: { groupId: string }) =>
  (await ask(CREATE_GROUP_INVITE, { groupId })).json<{ inviteLink: string }>().inviteLink;

/** Has invitations mailed to the typed addresses, which are separated by commas. If one is invalid, none is sent. */
export async function inviteEmails({ teamId, emails }: { teamId: string; emails: string }): Promise<string> {
  const addresses = withoutBlanks(emails).split(',');
  if (!addresses.every(isValidEmail)) throw new Error('invalid-email');
  const answer = await ask(INVITE_BY_EMAIL, { teamId, emails: addresses });
  return answer.json<{ inviteLink: string }>().inviteLink;
}

/** An invitation that waits for the user's answer; without a `teamName` there is none. */
export interface PendingInvitation {
  teamName?: string;
  referrerName?: string;
  siteName?: string;
  teamMembers?: number;
  challengeName?: string;
}

export const fetchInvitation = async () => (await ask(FETCH_INVITATION)).json<PendingInvitation>();

/** Declines an invitation. Without an id, it is the pending one. */
export const denyInvitation = async (groupInviteId?: string) =>
  (await ask(DENY_INVITATION, { groupInviteId })).json();

/** Accepts an invitation. Without an id, it is the pending one. Returns whether the user is in its team now. */
export async function consumeInvite(groupInviteId?: string): Promise<boolean | undefined> {
  const { ok, status, json } = await sendAsUser(CONSUME_INVITATION, { groupInviteId });
  const { success, message } = json<{ success?: boolean; message?: string }>();
  if (!ok) throw new RefusedAnswer(status, message ?? '');
  return success;
}

export const inviteLinkQuery = (groupId: string) =>
  queryOptions({ queryKey: ['invite-link', groupId], queryFn: () => getInviteLink({ groupId }) });

export const invitationQuery = queryOptions({ queryKey: ['fetch-invitation'], queryFn: fetchInvitation });

async function accept(groupInviteId: string | undefined) {
  if ((await consumeInvite(groupInviteId)) === false) throw new Error('The invitation has ended');
}

/** Accepts an invitation. Only that of a link says which team it is for. */
export const consumeInviteMutation = mutationOptions({
  mutationFn: ({ groupInviteId, groupId }: { groupInviteId?: string; groupId?: string }) =>
    groupId ? settled(groupId, accept(groupInviteId), hasMe) : accept(groupInviteId),
  onMutate: forgetTopMembers,
  meta: { stale: EVERY_GROUP },
});
