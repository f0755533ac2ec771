import {
  CREATE_TEAM,
  DELETE_TEAM,
  documents,
  JOIN_GROUP_OR_TEAM_API,
  LEAVE_GROUP_OR_TEAM_API,
  pictures,
  REMOVE_MEMBERS_API,
} from '@sylva/platform';
import type { Group, GroupEvent } from '@sylva/types';
import { mutationOptions } from '@tanstack/react-query';
import { ask } from '../server/backend';
import { makeStale } from '../server/query-client';
import { forUser, getUser } from '../server/user';
import { EVERY_GROUP, forgetTopMembers, getGroup } from './groups';

interface NewTeam {
  name: string;
  customerId: string;
  siteId?: string;
  image?: string;
}

/** Creates a team with the signed-in user as its lead, and gives its id. */
export async function createTeam({ name, image = '', customerId, siteId }: NewTeam): Promise<string> {
  const answer = await ask(CREATE_TEAM, { name, image, customerId, siteId });
  return answer.json<{ groupId: string }>().groupId;
}

export const deleteTeam = async ({ id }: { id: string }) => void (await ask(DELETE_TEAM, { groupId: id }));

/** Joins a team or a site, or the company whose identity provider has signed the user in. */
export async function joinTeam(where: { groupId: string } | { authProvider: string }) {
  await ask(JOIN_GROUP_OR_TEAM_API, where);
  return 'groupId' in where ? where.groupId : undefined;
}

/** Leaves a group. The backend deletes a team when its last member leaves. */
export const leaveGroup = async (groupId: string) => void (await ask(LEAVE_GROUP_OR_TEAM_API, { groupId }));

export const removeMembers = async ({ groupId, members }: { groupId: string; members: string[] }) =>
  void (await ask(REMOVE_MEMBERS_API, { groupId, members }));

// Only a team's leads can change it. A change fails if the team is gone.

const update = (id: string, fields: documents.Fields) => forUser(documents.update(['groups', id], fields));

export const lockGroup = ({ groupId, lock }: { groupId: string; lock: boolean }) =>
  update(groupId, { isLocked: lock });

export const updateTeam = ({ id, ...fields }: Pick<Group, 'id'> & Partial<Group>) => update(id, fields);

/** Adds leads. None is removed. */
export const updateTeamLeads = ({ groupId, admins }: { groupId: string; admins: string[] }) =>
  update(groupId, { admins: documents.arrayUnion(...admins) });

export const addGroupEvent = (event: Omit<GroupEvent, 'timestamp'>) =>
  documents.add(['groupEvents'], { ...event, timestamp: documents.serverTimestamp() });

/** Gives the address of the uploaded picture. */
export const uploadGroupImage = ({ groupId, uri }: { groupId: string; uri: string }) =>
  pictures.upload(`images/groups/${groupId}/groupAvatar.jpg`, uri);

/** Refetches all groups after a request about a team has failed: the team may be locked by now, or gone. */
export const refreshTeams = () => makeStale(EVERY_GROUP);

const changed = { stale: EVERY_GROUP };

/** Waits for a change of a group. If it fails, looks at the group's members: perhaps only the answer was lost. */
export async function settled(
  groupId: string,
  change: Promise<unknown>,
  isDone: (members: string[]) => boolean,
) {
  try {
    await change;
  } catch (failure) {
    const group = await forUser(getGroup(groupId)).catch(() => undefined);
    if (group === undefined || !isDone(group?.members ?? [])) throw failure;
  }
}

export const hasMe = (members: string[]) => members.includes(getUser().uid);

export const joinTeamMutation = mutationOptions({
  mutationFn: ({ groupId }: { groupId: string }) => settled(groupId, joinTeam({ groupId }), hasMe),
  onMutate: forgetTopMembers,
  meta: changed,
});

export const leaveGroupMutation = mutationOptions({
  mutationFn: (groupId: string) => settled(groupId, leaveGroup(groupId), (members) => !hasMe(members)),
  meta: changed,
});

export const deleteTeamMutation = mutationOptions({
  mutationFn: ({ id }: { id: string }) => settled(id, deleteTeam({ id }), (members) => !members.length),
  meta: changed,
});

export const removeMembersMutation = mutationOptions({
  mutationFn: (removal: { groupId: string; members: string[] }) =>
    settled(
      removal.groupId,
      removeMembers(removal),
      (members) => !removal.members.some((uid) => members.includes(uid)),
    ),
  meta: changed,
});
