import { documents, errorReports, RefusedAnswer } from '@sylva/platform';
import type { Group, PublicProfile } from '@sylva/types';
import { infiniteQueryOptions, queryOptions, skipToken } from '@tanstack/react-query';
import { getGroupPublicProfile } from '../profile/user-records';
import { queryClient } from '../server/query-client';
import { readPages, readRecord, readRecords } from '../server/records';

type Conditions = NonNullable<documents.Query['where']>;
type Direction = documents.Order['direction'];

const GROUPS = ['groups'];
const PAGE = 20;

/** A group as it is stored. The list of members may be missing; all readers below add an empty one. */
type StoredGroup = Omit<Group, 'members'> & Partial<Group>;

const withMembers = (group: StoredGroup): Group => ({ members: [], ...group });

const groupsWhere = async (...where: Conditions) =>
  (await readRecords<StoredGroup>(GROUPS, { where })).map(withMembers);

export async function getMainGroup({ customer }: { customer: string }): Promise<Group> {
  const [group, ...others] = await groupsWhere(['customer', '==', customer], ['type', '==', 'mainGroup']);
  if (!group || others.length) throw new RefusedAnswer(404, 'Main group not found');
  return group;
}

export const hasMember = (group: Pick<Group, 'members'> | null | undefined, uid: string | undefined) =>
  uid !== undefined && Boolean(group?.members.includes(uid));

async function getMine(type: Group['type'], uid: string, customer: string): Promise<Group | null> {
  const [group, ...others] = await groupsWhere(
    ['members', 'array-contains', uid],
    ['customer', '==', customer],
    ['type', '==', type],
  );
  if (others.length) errorReports.reportWarning('User in more than one team');
  return group ?? null;
}

export const getMySite = (uid: string, customer: string) => getMine('site', uid, customer);

export const getMyTeam = (uid: string, customer: string) => getMine('team', uid, customer);

export async function getMySiteTeams({ customer, site }: { customer: string; site: string }) {
  const teams = await groupsWhere(['customer', '==', customer], ['site', '==', site], ['type', '==', 'team']);
  return teams.length ? teams : null;
}

interface TeamsOfCustomer {
  customer: string;
  filterBy?: Conditions[number];
  /** Teams without this field are left out. */
  orderBy?: string;
  order?: Direction;
}

export async function getCustomerTeams({ customer, filterBy, orderBy, order = 'desc' }: TeamsOfCustomer) {
  const where: Conditions = [
    ['customer', '==', customer],
    ['type', '==', 'team'],
    ...(filterBy ? [filterBy] : []),
  ];
  if (!orderBy) return groupsWhere(...where);
  const teams = await readPages<StoredGroup>(GROUPS, {
    where,
    order: { by: orderBy, direction: order },
    size: 50,
  });
  return teams.map(withMembers);
}

export const getCustomerSites = (customer: string) =>
  groupsWhere(['customer', '==', customer], ['type', '==', 'site']);

export async function getGroup(id: string): Promise<Group | null> {
  const group = await readRecord<StoredGroup>([...GROUPS, id]);
  return group && withMembers(group);
}

interface MembersOfGroup {
  id: string;
  orderBy?: string;
  order?: Direction;
  /** Without it all members come. */
  limit?: number;
  /** The cursor of the last entry on the page before. */
  startAfter?: documents.Cursor;
}

/** The members' names, pictures and seedlings earned in the group. By default the best come first. */
export async function getGroupPublicProfiles({
  id,
  orderBy = 'seedlingsEarned',
  order = 'desc',
  limit,
  startAfter,
}: MembersOfGroup) {
  const found = await documents.readAll<Omit<PublicProfile, 'id'>>([...GROUPS, id, 'publicProfiles'], {
    order: { by: orderBy, direction: order, after: limit ? startAfter : undefined },
    limit,
  });
  return found.map(({ id: uid, data, cursor }) => ({ member: { ...data, id: uid }, cursor }));
}

interface RankedMember {
  member: PublicProfile;
  /** 1 for the best. */
  rank: number;
}

/** How many entries the top of a leaderboard shows, not counting the user's own. */
export const ON_TOP = 3;

/** The members who have earned most, and after them the user. The server counts the user's rank. */
export async function getTopMembers(groupId: string, uid: string): Promise<RankedMember[]> {
  const best = (await getGroupPublicProfiles({ id: groupId, limit: ON_TOP })).map(({ member }, place) => ({
    member,
    rank: place + 1,
  }));
  if (best.length < ON_TOP || best.some(({ member }) => member.id === uid)) return best;
  const member = await getGroupPublicProfile(groupId, uid);
  if (member.seedlingsEarned === undefined) return best;
  const better = await documents.count([...GROUPS, groupId, 'publicProfiles'], {
    order: { by: 'seedlingsEarned', direction: 'desc', before: { value: member.seedlingsEarned, id: uid } },
  });
  // The order may have changed between the two requests, but the user still stands below the top.
  return [...best, { member, rank: Math.max(better, ON_TOP) + 1 }];
}

/** The habit of the challenge that a team takes part in. */
export const teamChallengeOf = (team: Group | null | undefined): string | undefined =>
  team?.challengeActive ? team.challengeHabits?.[0] : undefined;

/** The same for the whole company. */
export const companyChallengeOf = ({ teamChallenge }: Group): string | undefined =>
  teamChallenge?.active ? teamChallenge.habits?.[0] : undefined;

/** How the keys of these records begin. */
export const GROUP_RECORDS = {
  mainGroup: 'customer-main-group',
  mySite: 'my-site',
  myTeam: 'my-team',
  siteTeams: 'my-site-teams',
  teams: 'customer-teams',
  rankedTeams: 'ordered-customer-teams',
  sites: 'customer-sites',
  group: 'group',
  members: 'group-public-profiles',
} as const;

/** All records of groups. They become stale together, because several of them contain the same group. */
export const EVERY_GROUP = Object.values(GROUP_RECORDS);

/** The company itself, with its theme, its planting provider and the running challenge. */
export const mainGroupQuery = (customer: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.mainGroup],
    queryFn: customer ? () => getMainGroup({ customer }) : skipToken,
  });

export const mySiteQuery = (uid: string | undefined, customer: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.mySite],
    queryFn: uid && customer ? () => getMySite(uid, customer) : skipToken,
  });

export const myTeamQuery = (uid: string | undefined, customer: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.myTeam],
    queryFn: uid && customer ? () => getMyTeam(uid, customer) : skipToken,
  });

export const siteTeamsQuery = (customer: string | undefined, site: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.siteTeams, site],
    queryFn: customer && site ? () => getMySiteTeams({ customer, site }) : skipToken,
  });

export const customerTeamsQuery = (customer: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.teams, customer],
    queryFn: customer ? () => getCustomerTeams({ customer }) : skipToken,
  });

/** The teams of a company, the best first. With `isSite`, only the teams of the site `groupId`. */
export const rankedTeamsQuery = (customer: string | undefined, groupId?: string, isSite = false) =>
  queryOptions({
    queryKey: groupId ? [GROUP_RECORDS.rankedTeams, groupId] : [GROUP_RECORDS.rankedTeams],
    queryFn: customer
      ? () =>
          getCustomerTeams({
            customer,
            filterBy: isSite ? ['site', '==', groupId] : undefined,
            orderBy: 'seedlingsEarnedPerMember',
          })
      : skipToken,
  });

export const customerSitesQuery = (customer: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.sites, customer],
    queryFn: customer ? () => getCustomerSites(customer) : skipToken,
  });

export const groupQuery = (id: string | undefined) =>
  queryOptions({ queryKey: [GROUP_RECORDS.group, id], queryFn: id ? () => getGroup(id) : skipToken });

export const topMembersQuery = (groupId: string, uid: string | undefined) =>
  queryOptions({
    queryKey: [GROUP_RECORDS.members, groupId],
    queryFn: uid ? () => getTopMembers(groupId, uid) : skipToken,
  });

/**
 * Forgets the boards that are not on the screen. Who joins a team again would otherwise see its old board, until the new
 * one has come.
 */
export const forgetTopMembers = () =>
  queryClient.removeQueries({ queryKey: [GROUP_RECORDS.members], type: 'inactive' });

/**
 * All members page by page, the best first. A refetch would load the pages one after another and move the rows about.
 * So an open list is not refetched, and a list that is opened again starts with the first page.
 */
export const memberPagesQuery = (groupId: string) =>
  infiniteQueryOptions({
    queryKey: ['paginated-group-public-profiles', groupId],
    gcTime: 0,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    queryFn: ({ pageParam }) =>
      getGroupPublicProfiles({ id: groupId, limit: PAGE, startAfter: pageParam ?? undefined }),
    initialPageParam: null as documents.Cursor | null,
    getNextPageParam: (page) => (page.length < PAGE ? undefined : page.at(-1)?.cursor),
  });
