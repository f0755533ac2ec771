/*
 * Calls the functions that read and write the app's documents against a local cloud with access
 * rules, and compares the ids, ranks or documents that come back. A long table covers the plain
 * reads; the tests after it cover duplicates, rankings, pages, edits and a listener. They work on
 * one shared world, built so that many reads also meet a record they have to leave out. Since
 * later tests change and remove documents in it, their order matters, and the one that stops the
 * cloud has to stay last.
 */
import { GroupEventType, ZuzeProject } from '@sylva/types';
import { type Data, withApp } from '../test-app';

/**
 * A string with only a date counts as midnight UTC, while `new Date(2024, 3, 15)` below is
 * midnight in the machine's own time zone.
 */
const at = (date: Date | string) => ({ time: new Date(date).toISOString() });
const NOON = '2025-06-08T12:00:00Z';
const ofBirch = { customer: 'birch' };
/**
 * The index is also the score, so `m24` is the best and `m0` the worst. With 25 of them the list
 * is longer than one page of 20.
 */
const members = Array.from({ length: 25 }, (_, index) => [
  `groups/birch/publicProfiles/m${index}`,
  { seedlingsEarned: index },
]);

/**
 * Mira is in two teams, `quenda` has two main groups, and `article_1` was rewarded twice, so that
 * reads meet duplicates. Mira's profile in `birch` has no `seedlingsEarned`, which keeps her out
 * of the rankings until a test sets it. The challenges `last` and `late` lie one minute apart, on
 * both sides of the point where the list of old team challenges stops.
 */
const world = {
  accounts: ['mira', 'jonas'].map((uid) => ({ uid, email: `${uid}@birch.example`, name: 'Mira' })),
  documents: {
    'users/mira': { streak: 3, displayName: 'old', showChallengeEnd: 'c1' },
    'publicProfiles/mira': { displayName: 'Mira' },
    'groups/birch': { id: 'birch', type: 'mainGroup', ...ofBirch, members: ['mira'] },
    'groups/q1': { id: 'q1', type: 'mainGroup', customer: 'quenda' },
    'groups/q2': { id: 'q2', type: 'mainGroup', customer: 'quenda' },
    'groups/north': { id: 'north', type: 'site', ...ofBirch, members: [] },
    'groups/a': { id: 'a', type: 'team', ...ofBirch, site: 'north', members: ['jonas', 'mira'] },
    'groups/b': {
      id: 'b',
      type: 'team',
      ...ofBirch,
      members: ['mira'],
      admins: ['mira'],
      seedlingsEarnedPerMember: 2,
    },
    'groups/c': {
      id: 'c',
      type: 'team',
      ...ofBirch,
      site: 'north',
      members: [],
      seedlingsEarnedPerMember: 9,
    },
    ...Object.fromEntries(members),
    'groups/birch/publicProfiles/mira': { displayName: 'Mira' },

    'challenges/last': {
      challengeId: 'x',
      groupType: 'team',
      members: ['mira'],
      timestamp: at(new Date(2024, 3, 14, 23, 59)),
    },
    'challenges/late': {
      challengeId: 'y',
      groupType: 'team',
      members: ['mira'],
      timestamp: at(new Date(2024, 3, 15)),
    },
    'challenges/site': { challengeId: 'x', groupType: 'site', members: ['mira'], timestamp: at(NOON) },
    'challengesNew/over': { id: 'over', participants: ['mira'], endTimestamp: at(NOON) },
    'challengesNew/runs': { id: 'runs', participants: ['mira'], endTimestamp: at('2999-01-01') },
    ...Object.fromEntries(
      [1, 5, 3, 4].map((seedlingsEarnedPerUser) => [
        `challengesNew/over/teams/t${seedlingsEarnedPerUser}`,
        { id: `t${seedlingsEarnedPerUser}`, seedlingsEarnedPerUser },
      ]),
    ),
    'challengesNew/over/publicProfiles/mira': { seedlingsEarned: 7 },
    'upcomingChallenges/u1': {
      customerId: 'birch',
      id: 'u1',
      teamChallenge: { startTimestamp: at('2025-08-01') },
    },
    'upcomingChallenges/u2': {
      customerId: 'birch',
      id: 'u2',
      teamChallenge: { startTimestamp: at('2025-07-01') },
    },

    'reviews/r1': { id: 'r1', uid: 'mira', habit: 'climateLunch', timestamp: at(NOON) },
    'reviews/r2': { id: 'r2', uid: 'mira', habit: 'climateLunch', timestamp: at('2025-06-08T11:59:59Z') },
    'reviews/r3': { id: 'r3', uid: 'jonas', habit: 'climateLunch', timestamp: at(NOON) },

    'seedlings/allSeedlings': { KENYA: 4 },
    'seedlings/s1': { id: 's1', uid: 'mira', amount: -10, cost: 10 },
    'seedlings/s2': { id: 's2', uid: 'mira', amount: -30, cost: 10 },
    'seedlings/s3': { id: 's3', uid: 'mira', amount: 5, contentId: 'article_1' },
    'seedlings/s4': { id: 's4', uid: 'mira', amount: 5, contentId: 'article_1' },

    'products/p100': { amount: 100 },
    'products/p10': { amount: 10 },
    'pricing/countries': { rest: 'europe' },
    'pricing/regions': { europe: { currency: 'eur', vat: 0.19 } },
    'notifications/n1': { id: 'n1', uid: 'mira', read: false },
  },
};

/** With rules that let anybody create a team, a deleted team stays away only because edits never create documents. */
let mockIsLenient = false;
// Jest moves this call above the imports, and the factory may use an outer variable like this one
// only because its name begins with `mock`. The flag is read at each call and not once in the
// factory, so a test can switch it while the app runs.
jest.mock('../../../../local-cloud/rules/rules', () => {
  const { isAllowed } = jest.requireActual('../../../../local-cloud/rules/rules');
  return { isAllowed: (...attempt: unknown[]) => mockIsLenient || isAllowed(...attempt) };
});

const my = withApp({ world, uid: 'mira', isShared: true });

const warn = jest.spyOn(console, 'warn').mockImplementation();
const report = jest.spyOn(console, 'error').mockImplementation();

/**
 * The table is built before the first test runs, so each row receives the data functions only when
 * its test calls it.
 */
type Call = (data: Data) => Promise<unknown>;

/** The ids of records, or of one. */
const idsOf = (found: unknown) =>
  [found].flat().map((record) => (record as { id: string } | null)?.id ?? record);

it('adds an empty list of members to a group without one', async () => {
  expect(await my.app.data.getGroup('q1')).toMatchObject({ id: 'q1', members: [] });
});

// The ids are compared in order. A result without an id stands for itself, so null and booleans
// appear as they are; a site without teams gives null, but a company without teams gives an empty
// list. `r1` lies exactly at `from` and counts, while `r2` is one second too early. Plantings have
// negative amounts, so the largest is -30, before -10. Team `a` has no score and drops out of both
// rankings.
it.each<[what: string, call: Call, ids: unknown[]]>([
  ['the company', ({ getMainGroup }) => getMainGroup(ofBirch), ['birch']],
  ['no site', ({ getMySite }) => getMySite('mira', 'birch'), [null]],
  ['a site’s teams', ({ getMySiteTeams }) => getMySiteTeams({ ...ofBirch, site: 'north' }), ['a', 'c']],
  ['no teams of a site', ({ getMySiteTeams }) => getMySiteTeams({ ...ofBirch, site: 'south' }), [null]],
  ['all teams', ({ getCustomerTeams }) => getCustomerTeams(ofBirch), ['a', 'b', 'c']],
  ['no teams', ({ getCustomerTeams }) => getCustomerTeams({ customer: 'oak' }), []],
  [
    'the best teams first',
    ({ getCustomerTeams }) => getCustomerTeams({ ...ofBirch, orderBy: 'seedlingsEarnedPerMember' }),
    ['c', 'b'],
  ],
  [
    'the best teams of a site',
    ({ queryClient, rankedTeamsQuery }) => queryClient.fetchQuery(rankedTeamsQuery('birch', 'north', true)),
    ['c'],
  ],
  ['the sites', ({ getCustomerSites }) => getCustomerSites('birch'), ['north']],
  ['a group', ({ getGroup }) => getGroup('a'), ['a']],
  ['a group that is gone', ({ getGroup }) => getGroup('z'), [null]],

  ['old team challenges', ({ fetchPastChallenges }) => fetchPastChallenges('mira').then(challengeIds), ['x']],
  [
    'an old challenge in all groups',
    ({ fetchPastChallengesById }) => fetchPastChallengesById('mira', 'x').then(challengeIds),
    ['x', 'x'],
  ],
  ['new challenges that are over', ({ fetchPastChallengesNew }) => fetchPastChallengesNew('mira'), ['over']],
  ['one new challenge', ({ fetchPastChallengesByIdNew }) => fetchPastChallengesByIdNew('runs'), ['runs']],
  [
    'nothing about somebody who did not take part',
    ({ fetchChallengeParticipant }) => fetchChallengeParticipant('over', 'ben'),
    [null],
  ],
  [
    'the best people of a challenge',
    ({ fetchBestChallengeParticipants }) => fetchBestChallengeParticipants('over'),
    ['mira'],
  ],
  [
    'the best teams of a challenge',
    ({ fetchBestChallengeTeams }) => fetchBestChallengeTeams('over'),
    ['t5', 't4', 't3'],
  ],
  ['the next challenge', ({ getUpcomingChallenge }) => getUpcomingChallenge('birch'), ['u2']],
  ['no next challenge', ({ getUpcomingChallenge }) => getUpcomingChallenge('oak'), [null]],

  [
    'the reviews since a time',
    ({ getReviews }) => getReviews({ from: Date.parse(NOON), habit: 'climateLunch' }),
    ['r1'],
  ],
  ['a user’s plantings, the largest first', ({ getTreesPlanted }) => getTreesPlanted('mira'), ['s2', 's1']],
  ['a planting', ({ fetchSeedling }) => fetchSeedling('s1'), ['s1']],
  ['whether content was rewarded', ({ hasViewedContent }) => hasViewedContent('article_1'), [true]],
  ['whether other content was rewarded', ({ hasViewedContent }) => hasViewedContent('article_2'), [false]],
  [
    'the packs in their order',
    ({ getProducts }) => getProducts().then(({ products }) => products),
    ['p10', 'p100'],
  ],
  ['a public profile', ({ getPublicProfile }) => getPublicProfile('nobody'), ['nobody']],
])('reads %s', async (_what, call, ids) => {
  expect(idsOf(await call(my.app.data))).toEqual(ids);
});

/**
 * May stand below the table because the rows use it only inside functions that run later.
 */
const challengeIds = (found: { challengeId: string }[]) => found.map(({ challengeId }) => challengeId);

it('fails when a company has two main groups or none', async () => {
  for (const customer of ['quenda', 'oak'])
    await expect(my.app.data.getMainGroup({ customer })).rejects.toThrow('Main group not found');
});

it.each(['', 'gone', 'gone/or/elsewhere'])('finds no invitation under "%s"', async (id) => {
  const finding = my.app.data.getGroupInviteByID(id);
  // An `Error` here is compared by its whole message; a plain string would also accept a longer
  // message that contains it. An id with slashes must not lead to a document elsewhere, but fail
  // like an unknown one.
  await expect(finding).rejects.toThrow(new Error(`No group invite found with ID ${id}`));
});

it('takes the first of several records where there should be only one, and reports it', async () => {
  // Two teams lead to a warning and two rewards to a reported error, but neither read throws.
  expect(await my.app.data.getMyTeam('mira', 'birch')).toMatchObject({ id: 'a' });
  expect(warn).toHaveBeenCalledWith('User in more than one team');
  expect(await my.app.data.fetchSeedlingByContentReward('article_1', 'mira')).toMatchObject({ id: 's3' });
  expect(report).toHaveBeenCalledWith('Multiple seedlings found for contentId article_1 and uid mira');
});

// With 20 seedlings Mira ties with `m20`. Four members have more (21 to 24), so her rank is 4 + 1
// = 5, and she follows the three best although rank 4 is not shown. With 24 she is among the three
// and does not appear twice. Without a figure she gets no row.
it.each([
  ['among the first', 24, '1 mira, 2 m24, 3 m23'],
  ['with as many as others', 20, '1 m24, 2 m23, 3 m22, 5 mira'],
  ['without a figure', undefined, '1 m24, 2 m23, 3 m22'],
])('gives the best members and the user, who is %s', async (_where, seedlingsEarned, expected) => {
  my.cloud.documents.set('groups/birch/publicProfiles/mira', { seedlingsEarned });
  const { queryClient, topMembersQuery } = my.app.data;
  // The rows share one key. With 0 the query is fetched again for each row, and not answered from
  // the cache with the result of the row before.
  const ranked = await queryClient.fetchQuery({ ...topMembersQuery('birch', 'mira'), staleTime: 0 });
  expect(ranked.map(({ rank, member }) => `${rank} ${member.id}`).join(', ')).toBe(expected);
});

it('reads the members of a group in pages', async () => {
  const { queryClient, memberPagesQuery } = my.app.data;
  // Asks for up to five pages but gets two, as 25 members make 20 and 5. The first page runs from
  // `m24` to `m5`, so the second begins with `m4`. Mira has no figure and is not counted.
  const { pages } = await queryClient.fetchInfiniteQuery({ ...memberPagesQuery('birch'), pages: 5 });
  expect(pages.map((page) => [page.length, page[0]?.member.id])).toEqual([
    [20, 'm24'],
    [5, 'm4'],
  ]);
  const { getGroupPublicProfiles } = my.app.data;
  const worst = await getGroupPublicProfiles({ id: 'birch', order: 'asc', limit: 2 });
  expect(worst.map(({ member }) => member.id)).toEqual(['m0', 'm1']);
});

it('edits a team, but no team that is gone', async () => {
  const { lockGroup, updateTeam, updateTeamLeads, addGroupEvent } = my.app.data;
  const stored = () => my.cloud.documents.get('groups/b');
  const before = stored();
  await lockGroup({ groupId: 'b', lock: false });
  await updateTeam({ id: 'b', name: 'Owls' });
  await updateTeamLeads({ groupId: 'b', admins: ['mira', 'jonas'] });
  expect(stored()).toEqual({ ...before, isLocked: false, name: 'Owls', admins: ['mira', 'jonas'] });
  const event = { uid: 'jonas', admin: 'mira', groupId: 'b', type: GroupEventType.makeAdmin };
  await addGroupEvent(event);
  expect(my.cloud.documents.find('groupEvents')).toMatchObject([
    { data: { ...event, timestamp: expect.any(Date) } },
  ]);

  my.cloud.documents.remove('groups/b');
  mockIsLenient = true;
  // With the rules out of the way, `not-found` has to come from the edit itself, which needs an
  // existing document. An edit that merged its fields instead would bring the team back.
  for (const edit of [lockGroup({ groupId: 'b', lock: true }), updateTeam({ id: 'b', name: 'Owls' })])
    await expect(edit).rejects.toMatchObject({ code: 'not-found' });
  expect(stored()).toBeUndefined();
  mockIsLenient = false;
});

it('changes the user’s own documents', async () => {
  const { data } = my.app;
  // The name comes out as 'Mira', not as the 'old' in the user's own document. That one stays as
  // it is, as the comparison below shows.
  expect(await data.getUserProfile()).toEqual({ streak: 3, displayName: 'Mira', showChallengeEnd: 'c1' });
  await data.deleteProfileField('showChallengeEnd');
  // Deleting a field that is already gone must not fail.
  await data.deleteProfileField('showChallengeEnd');
  await data.completeOnboarding();
  expect(my.cloud.documents.get('users/mira')).toEqual({
    streak: 3,
    displayName: 'old',
    completedOnboarding: true,
  });
  my.cloud.documents.remove('users/mira');
  await expect(data.updateProfile({ streak: 4 })).rejects.toThrow();
  // `updateProfile` needs an existing document, while this creates one with just the given fields.
  await data.mergeProfileData({ streak: 4 });
  expect(await data.getProfile('mira')).toEqual({ streak: 4 });
});

it('changes the user’s picture for everybody', async () => {
  const { data } = my.app;
  const profilePicture = await data.uploadProfileImage('mira', 'data:image/jpeg;base64,bWlyYQ==');
  await data.updatePublicProfile({ profilePicture });
  await data.updateGroupPublicProfile('birch', { profilePicture });
  expect(await data.getPublicProfile('mira')).toEqual({ id: 'mira', displayName: 'Mira', profilePicture });
  expect(await data.getGroupPublicProfile('birch', 'mira')).toMatchObject({ profilePicture });
  await expect(data.updateGroupPublicProfile('owls', { profilePicture })).rejects.toThrow();
  expect(await (await fetch(profilePicture)).text()).toBe('mira');
});

it('tells of new notices until they are read', async () => {
  const heard: string[][] = [];
  const isRead = new Promise<void>((resolve) => {
    my.app.data.addInAppNotificationListener('mira', (notices) => {
      heard.push(notices.map(({ id }) => id));
      // Marking the notice as read makes the listener run again, this time with an empty list,
      // which ends the wait. An empty list at the start would end it too, but then `heard` would
      // not match.
      if (notices.length) void my.app.data.readNotification('n1');
      else resolve();
    });
  });
  await isRead;
  expect(heard).toEqual([['n1'], []]);
});

it('fails with an error code of its own when planting without a connection', async () => {
  await my.cloud.stop();
  const planting = my.app.data.plantSeedlings({ project: ZuzeProject.kenya, amount: 10 });
  await expect(planting).rejects.toMatchObject({ code: 'plant-seedlings/no-internet' });
});
