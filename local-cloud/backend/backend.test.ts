/*
 * Runs the backend's routes over HTTP against a local cloud started for each test from one small
 * `world`. A test sends requests through `ask`, then reads the stored documents, mails and
 * payments straight from the running cloud to see what the requests did. Tests about days move the
 * cloud's clock first, because rewards, streaks and the order of invitations depend on it.
 * Expected amounts follow from the balances and prices in `world`, so a change there shifts
 * numbers in many tests.
 */
import { identityToken } from '../accounts/tokens';
import type { Fields } from '../documents/documents';
import { type LocalCloud, startLocalCloud } from '../server';
import type { World } from '../world/world';
import { settlePayment } from './payments';

/**
 * `cost` is the price of one tree in seedlings.
 */
const project = (uid: string, cost: number) => ({ id: 1, attributes: { uid, cost } });
const reward = (seedlings: number, customerId: string) => [
  { seedlings, customer: { data: { id: 1, attributes: { customerId } } } },
];

/**
 * Ana has 60 seedlings to spend and leads the team t1 alone. Ben is in the company but in no team,
 * and has no balance, so he still counts as new. Cleo and Sam have accounts but no `users`
 * document until they first sign in. The team `other` belongs to a second company and is empty.
 */
const world: World = {
  accounts: [
    { uid: 'ana', email: 'ana@birch.example', name: 'Ana', customers: ['birch'] },
    { uid: 'ben', email: 'ben@birch.example', name: 'Ben', customers: ['birch'] },
    { uid: 'cleo', email: 'cleo@birch.example', name: 'Cleo', customers: ['birch'] },
    { uid: 'sam', email: 'sam@partner.example', customers: ['birch', 'quenda'] },
    { uid: 'off', email: 'off@birch.example', customers: ['birch'], disabled: true },
    { uid: 'test', email: 'test@birch.example', customers: ['birch'], isTest: true },
  ],
  documents: {
    'groups/birch': {
      id: 'birch',
      type: 'mainGroup',
      customer: 'birch',
      name: 'Birch',
      members: ['ana', 'ben'],
      teams: ['t1'],
      teamChallenge: { active: true, habits: ['greenCommuter'] },
    },
    'groups/t1': {
      id: 't1',
      type: 'team',
      customer: 'birch',
      name: 'Otters',
      members: ['ana'],
      admins: ['ana'],
      isLocked: false,
      challengeActive: true,
      challengeHabits: ['greenCommuter'],
    },
    'groups/quenda': {
      id: 'quenda',
      type: 'mainGroup',
      customer: 'quenda',
      members: [],
      theme: { id: 'quenda' },
    },
    'groups/other': { id: 'other', type: 'team', customer: 'quenda', members: [] },
    'groups/birch/publicProfiles/ana': { displayName: 'Ana', seedlingsEarned: 10 },
    'groups/t1/publicProfiles/ana': { displayName: 'Ana', seedlingsEarned: 10 },
    'groups/birch/publicProfiles/ben': { displayName: 'Ben', seedlingsEarned: 0 },
    'users/ana': {
      customer: 'birch',
      groups: ['birch', 't1'],
      seedlingsEarned: 10,
      offset: { seedlings: 60 },
      timeZone: 120,
    },
    'users/ben': { customer: 'birch', groups: ['birch'] },
    'publicProfiles/ana': { displayName: 'Ana' },
    'publicProfiles/ben': { displayName: 'Ben' },
    'products/p10': { amount: 10, prices: { eu: 5 } },
    'pricing/regions': { eu: { currency: 'eur', vat: 0.19 } },
    'vouchers/GROW': { company: 'sylva' },
    'vouchers/VARNEL': { company: 'Varnel' },
  },
  content: {
    articles: [{ id: 7, attributes: { seedlingReward: reward(2, 'birch') } }],
    challenges: [
      {
        id: 1,
        attributes: {
          uid: 'greenCommuter',
          name: 'Green Commuter',
          deepDive: [{ id: 3, seedlingReward: reward(1, 'birch') }],
        },
      },
    ],
    'project-providers': [
      {
        id: 1,
        attributes: { uid: 'zuze', projects: { data: [project('KENYA', 30), project('NEPAL', 40)] } },
      },
    ],
  },
  providers: [{ id: 'oidc.birch', name: 'Birch', icon: '', issuer: 'http://birch', clientId: 'sylva' }],
};

let cloud: LocalCloud;
// Tests look at the last mail, the first payment or the number of reviews, so they need a cloud
// that no earlier test has used.
beforeEach(async () => (cloud = await startLocalCloud({ world, appUrl: 'http://app.example' })));
afterEach(() => cloud.stop());

/** Sends a request as `uid`, or as nobody, and gives the status and the answer. */
async function ask(uid: string | undefined, path: string, body?: object, method = 'POST') {
  // A uid without an account finds nothing here, just like undefined, and the request then goes
  // out without an `Authorization` header.
  const account = cloud.state.accounts.find((each) => each.uid === uid);
  const answer = await fetch(cloud.url + path, {
    method,
    headers: {
      'Content-Type': 'application/json',
      ...(account && { Authorization: identityToken(cloud, account, 'emailLink') }),
    },
    body: body && JSON.stringify(body),
  });
  // The body is read as text first, since an answer may be a bare text such as a company's name,
  // on which JSON.parse would throw.
  const text = await answer.text();
  const isJson = answer.headers.get('content-type')?.includes('json');
  return { status: answer.status, answer: isJson ? JSON.parse(text) : text };
}

/**
 * Reads the store directly, without a request and its access checks. A path with no document gives
 * undefined.
 */
const stored = (path: string) => cloud.documents.get<Fields>(path);
const orderOf = (id: string) => ({ region: 'eu', products: [{ id, quantity: 1 }] });
/**
 * The offset is in milliseconds from the machine's clock and replaces the one before, so a second
 * call in a test does not add to the first.
 */
const setClock = (now: string) => (cloud.state.clockOffset = Date.parse(now) - Date.now());

// Each row gives the expected answer and status first, because the test's title prints these two,
// and then the request. Some routes refuse with a bare text and others with an object that has a
// `message`, and the rows pin down which. The planting rows fail for different reasons: 45 is no
// multiple of KENYA's cost of 30, -30 is a multiple but negative, and 90 would be three whole
// trees but exceeds Ana's 60.
it.each<[string | object, number, string | undefined, string, object]>([
  ['Unauthorized', 401, undefined, '/groups/createTeam', { name: 'Foxes' }],
  [{ message: 'Unauthorized' }, 401, undefined, '/tasks/contentReward', {}],
  [{ message: 'User Not Found' }, 400, undefined, '/magicSignIn', { email: 'x@birch.example' }],
  [{ message: 'User Disabled' }, 400, undefined, '/magicSignIn', { email: 'off@birch.example' }],
  ['User already a member', 400, 'ana', '/groups/joinGroupOrTeam', { groupId: 't1' }],
  ['This group belongs to another company', 403, 'ana', '/groups/joinGroupOrTeam', { groupId: 'other' }],
  ['There is no such group', 404, 'ana', '/groups/joinGroupOrTeam', { groupId: 'gone' }],
  ['No company vouches for you', 403, 'ana', '/groups/joinGroupOrTeam', { authProvider: 'oidc.quenda' }],
  ['There is no such site', 400, 'ana', '/groups/createTeam', { name: 'Foxes', siteId: 't1' }],
  ['Only a lead of the team may do this', 403, 'ben', '/groups/deleteGroup', { groupId: 't1' }],
  [
    'Only a lead of the team may do this',
    403,
    'ben',
    '/groups/removeMembers',
    { groupId: 't1', members: [] },
  ],
  ['Only members may invite', 403, 'ben', '/tasks/createGroupInvite', { groupId: 't1' }],
  [
    { message: 'There is no such invitation' },
    404,
    'ben',
    '/tasks/consumeInvitation',
    { groupInviteId: 'x' },
  ],
  ['This cannot be planted', 400, 'ana', '/tasks/plantTrees', { project: 'KENYA', amount: 45 }],
  ['This cannot be planted', 400, 'ana', '/tasks/plantTrees', { project: 'KENYA', amount: -30 }],
  ['Not enough seedlings', 400, 'ana', '/tasks/plantTrees', { project: 'KENYA', amount: 90 }],
  ['Not eligible', 401, 'ana', '/tasks/validateVIN', { vinPromoCode: 'GRO' }],
  ['No such pack', 400, 'ana', '/stripe/create-payment-intent', orderOf('p9')],
  [
    'Nothing to reward',
    400,
    'ana',
    '/tasks/dailyActions',
    { habit: 'greenCommuter', actions: [{ id: '1' }] },
  ],
])('says %j with status %i', async (answer, status, uid, path, body) => {
  expect(await ask(uid, path, body)).toEqual({ status, answer });
});

/** Opens the link that was mailed last. */
function openMail() {
  // Needs at least one mail in the state. The address comes from the mail itself, so it matches
  // the one stored with the code.
  const { to: email, link } = cloud.state.mails.at(-1)!;
  const oobCode = new URL(link).searchParams.get('oobCode');
  // The public host name is only a part of the path here; `ask` puts the local cloud's URL before
  // it, so nothing leaves the machine.
  return ask(undefined, '/identitytoolkit.googleapis.com/v1/accounts:signInWithEmailLink', {
    email,
    oobCode,
  });
}

it('mails a sign-in link, lets testers in at once and asks users of two companies to choose one', async () => {
  // The capital C is deliberate input: the account is found all the same, and the mail goes to the
  // address in lower case.
  expect((await ask(undefined, '/magicSignIn', { email: 'Cleo@birch.example' })).answer).toEqual({});
  expect(cloud.state.mails).toMatchObject([{ to: 'cleo@birch.example' }]);
  // Asking for a link creates no user. The documents appear once the link is opened.
  expect(stored('users/cleo')).toBeUndefined();
  await openMail();
  expect(stored('users/cleo')).toMatchObject({ customer: 'birch', groups: ['birch'] });
  expect(stored('groups/birch/publicProfiles/cleo')).toEqual({ displayName: 'Cleo', seedlingsEarned: 0 });

  const sam = { email: 'sam@partner.example' };
  expect((await ask(undefined, '/magicSignIn', sam)).answer).toEqual({
    message: 'choose_customer',
    customers: [{ id: 'birch' }, { id: 'quenda' }],
  });
  // The second round must change `customer` to quenda without taking Sam out of birch, since
  // `join` makes a user leave only groups of the same company and type.
  for (const customer of ['birch', 'quenda']) {
    expect((await ask(undefined, '/magicSignIn', { ...sam, customer })).answer).toEqual({});
    await openMail();
    expect(stored('users/sam')?.customer).toBe(customer);
  }
  expect(stored('users/sam')?.groups).toEqual(['birch', 'quenda']);
  // A test account gets a token in the answer itself, so it needs no mail.
  expect((await ask(undefined, '/magicSignIn', { email: 'test@birch.example' })).answer.token).toBeDefined();
});

it('knows the identity provider of an address', async () => {
  expect((await ask(undefined, '/tasks/fetchAuthProvider', { suffix: 'birch.example' })).answer).toEqual({
    authProviders: ['oidc.birch'],
  });
  expect((await ask(undefined, '/tasks/fetchAuthProvider', { suffix: 'oak.example' })).answer).toEqual({});
});

it('brings people into the company whose identity provider they signed in with', async () => {
  // Eve is a copy of Ana's account with her own uid and sign-in method. She has no user document
  // and is in no group yet.
  cloud.state.accounts.push({ ...cloud.state.accounts[0]!, uid: 'eve', methods: ['oidc.birch'] });
  expect(await ask('eve', '/tasks/consumeInvitation', {})).toEqual({
    status: 200,
    answer: { success: false },
  });
  // Joining twice must give the same answer. The second time `join` finds her among the members
  // and stops, so `groups` lists birch once.
  const join = () => ask('eve', '/groups/joinGroupOrTeam', { authProvider: 'oidc.birch' });
  expect((await join()).answer).toEqual({ id: 'birch' });
  expect((await join()).answer).toEqual({ id: 'birch' });
  expect(stored('users/eve')).toMatchObject({ customer: 'birch', groups: ['birch'] });
});

it('makes a team, moves people between teams and ends one with its last member', async () => {
  const { groupId } = (
    await ask('ben', '/groups/createTeam', { name: 'Foxes', image: '', customerId: 'birch' })
  ).answer;
  // The challenge fields equal those of birch's `teamChallenge`, and Ben, who made the team, is
  // its first member and lead.
  expect(stored(`groups/${groupId}`)).toMatchObject({
    id: groupId,
    members: ['ben'],
    admins: ['ben'],
    isLocked: false,
    seedlingsEarnedPerMember: 0,
    challengeActive: true,
    challengeHabits: ['greenCommuter'],
  });
  expect(stored('groups/birch')?.teams).toEqual(['t1', groupId]);

  // Ana can be in one team per company, so `join` takes her out of t1 first. She was its last
  // member, so `leave` disbands it, which also strikes it from the company's `teams`.
  expect((await ask('ana', '/groups/joinGroupOrTeam', { groupId })).answer).toEqual({ id: groupId });
  expect(stored('users/ana')?.groups).toEqual(['birch', groupId]);
  expect(stored('groups/t1')).toBeUndefined();
  expect(stored('groups/birch')?.teams).toEqual([groupId]);

  // The lead leaves, so the other member becomes the lead.
  await ask('ben', '/groups/leaveGroup', { groupId });
  expect(stored(`groups/${groupId}`)).toMatchObject({ members: ['ana'], admins: ['ana'] });

  // Ben is not in this empty team. That he leaves it does not delete it.
  expect((await ask('ben', '/groups/leaveGroup', { groupId: 'other' })).status).toBe(200);
  // `leave` stops early for someone who is not a member. Without that check the empty member list
  // would lead to `disband`.
  expect(stored('groups/other')).toBeDefined();
});

it('invites by mail, also into a team that was locked since', async () => {
  const emails = ['Ben@birch.example', 'new@birch.example'];
  const { inviteLink } = (await ask('ana', '/tasks/inviteUsersByEmail', { teamId: 't1', emails })).answer;
  // The mail goes to the address as typed, yet Ben finds the invitation under his own spelling
  // below.
  expect(cloud.state.mails.map(({ to, link }) => [to, link])).toContainEqual([
    'Ben@birch.example',
    inviteLink,
  ]);
  expect((await ask('ben', '/tasks/fetchInvitation')).answer).toEqual({
    teamName: 'Otters',
    referrerName: 'Ana',
    teamMembers: 1,
    challengeName: 'Green Commuter',
  });

  // This invitation is a link to share, not one mailed to a person. The lock set next stops it,
  // while the mailed one still lets Ben in.
  const shared = (await ask('ana', '/tasks/createGroupInvite', { groupId: 't1' })).answer.inviteLink;
  cloud.documents.update('groups/t1', { isLocked: true });
  const groupInviteId = new URL(shared).searchParams.get('id');
  expect(await ask('ben', '/tasks/consumeInvitation', { groupInviteId })).toEqual({
    status: 403,
    answer: { message: 'Group is locked' },
  });
  const mailed = { groupInviteId: new URL(inviteLink).searchParams.get('id') };
  expect((await ask('ben', '/tasks/consumeInvitation', mailed)).answer).toEqual({ success: true });
  // Using the invitation again succeeds too, but must not list Ben twice, as the check of
  // `members` shows.
  expect((await ask('ben', '/tasks/consumeInvitation', mailed)).answer).toEqual({ success: true });
  expect(stored('groups/t1')?.members).toEqual(['ana', 'ben']);
  expect((await ask('ben', '/tasks/fetchInvitation')).answer).toEqual({});
  // Without an id and with no open invitation left, nothing is joined, and the answer says so
  // without an error.
  expect((await ask('ben', '/tasks/consumeInvitation', {})).answer).toEqual({ success: false });
});

it('asks about the latest invitation first, and never again about a declined one', async () => {
  // Cleo has to sign in first, because only that makes her a member of the company in which she
  // then creates a team.
  await ask(undefined, '/magicSignIn', { email: 'cleo@birch.example' });
  await openMail();
  const { groupId } = (await ask('cleo', '/groups/createTeam', { name: 'Foxes' })).answer;
  const emails = ['ben@birch.example'];
  // The two invitations lie an hour apart on the cloud's clock, so it is certain which is the
  // latest.
  for (const [uid, teamId, time] of [
    ['ana', 't1', '2026-03-02T09:00:00Z'],
    ['cleo', groupId, '2026-03-02T10:00:00Z'],
  ]) {
    setClock(time);
    await ask(uid, '/tasks/inviteUsersByEmail', { teamId, emails });
  }
  // Each round declines the invitation just shown: Foxes, sent at 10:00, then Otters, sent at
  // 9:00, then nothing is left.
  for (const teamName of ['Foxes', 'Otters', undefined]) {
    expect((await ask('ben', '/tasks/fetchInvitation')).answer.teamName).toBe(teamName);
    await ask('ben', '/tasks/denyInvitation', {});
  }
});

const review = {
  habit: 'greenCommuter',
  review: 0,
  impact: 0,
  isChallengeHabit: true,
  isLastHabit: true,
  customer: 'birch',
};

it('credits a review once a day, for the user and the groups', async () => {
  // Ana's offset is 120 minutes, so 23:30 UTC on the 2nd is 01:30 on the 3rd for her. Noon UTC on
  // the 3rd is 14:00 on that same day, so the second review earns nothing new and repeats the
  // first answer.
  setClock('2026-03-02T23:30:00Z'); // already Tuesday where Ana lives
  const first = await ask('ana', '/tasks/dailyReview', review);
  expect(first.answer).toEqual({ name: 'Birch', amount: 1, isWelcomeReward: false });
  setClock('2026-03-03T12:00:00Z');
  expect(await ask('ana', '/tasks/dailyReview', review)).toEqual(first);

  // One seedling goes to both counts: 10 + 1 earned and 60 + 1 to spend. Ana is the only member of
  // t1, so the average there is 11 / 1.
  expect(stored('users/ana')).toMatchObject({ seedlingsEarned: 11, offset: { seedlings: 61 } });
  expect(stored('groups/t1')?.seedlingsEarnedPerMember).toBe(11);
  expect(stored('groups/t1/publicProfiles/ana')?.seedlingsEarned).toBe(11);
  expect(stored('groups/birch')).toMatchObject({ seedlingsEarned: 1, reviews: { totalReviews: 1 } });
  expect(cloud.documents.find('reviews')).toHaveLength(1);

  const actions = { habit: 'greenCommuter', actions: [{ id: '1', impact: 200 }] };
  expect((await ask('ana', '/tasks/dailyActions', actions)).answer).toEqual({ amount: 1 });
  expect((await ask('ana', '/tasks/dailyActions', actions)).answer).toEqual({ amount: 1 });
  expect((await ask('ana', '/tasks/dailyReview', { ...review, habit: 'lightsOff' })).answer.amount).toBe(0);
  // 10 at the start, 1 for the review and 1 for the actions. The repeats and the review of the
  // other habit add nothing.
  expect(stored('users/ana')?.seedlingsEarned).toBe(12);
});

// At 60 minutes the first review falls at 23:30 on Saturday the 28th. If it were judged again by
// the later 120 minutes, it would move to 00:30 on Sunday, and the second review would look like a
// repeat.
it('counts the Sunday on which summer time begins, also after a review late on the Saturday', async () => {
  for (const [now, timeZone] of [
    ['2026-03-28T22:30:00Z', 60],
    ['2026-03-29T08:00:00Z', 120],
  ] as const) {
    setClock(now);
    cloud.documents.update('users/ana', { timeZone });
    expect((await ask('ana', '/tasks/dailyReview', review)).answer.amount).toBe(1);
  }
  expect(cloud.documents.find('reviews')).toHaveLength(2);
});

// The two moments are 34 hours apart, yet both read 11 June on the local clock. Each brings 1 for
// the review and 1 for the actions, so 10 becomes 12 and then 14.
it('takes a second review on a date that comes twice, from Auckland to Honolulu, and rewards its actions', async () => {
  const actions = { habit: 'greenCommuter', actions: [{ id: '1', impact: 200 }] };
  for (const [now, timeZone, seedlings] of [
    ['2026-06-11T08:00:00+12:00', 720, 12],
    ['2026-06-11T20:00:00-10:00', -600, 14],
  ] as const) {
    setClock(now);
    cloud.documents.update('users/ana', { timeZone });
    await ask('ana', '/tasks/dailyReview', review);
    await ask('ana', '/tasks/dailyActions', actions);
    expect(stored('users/ana')?.seedlingsEarned).toBe(seedlings);
  }
});

it('counts a review late before the clocks change for that day', async () => {
  // The next morning's offset, which the profile already has.
  cloud.documents.update('users/ana', { timeZone: 120 });
  // With the 120 minutes in the profile, the first moment, 22:30 UTC, would be 00:30 on the 29th,
  // the date of the second. Two stored reviews prove that it counted for the 28th.
  for (const now of ['2026-03-28T23:30:00+01:00', '2026-03-29T08:00:00+02:00']) {
    setClock(now);
    await ask('ana', '/tasks/dailyReview', review);
  }
  expect(cloud.documents.find('reviews')).toHaveLength(2);
});

/** 2 March 2026 was a Monday. */
const onMarch = (day: number) => new Date(Date.UTC(2026, 2, day, 9));

// A row holds the days already reviewed, today and the expected amount; a third day in a row pays
// 2. From Friday the 6th to Monday the 9th the streak holds, but on Tuesday the 10th it is broken
// because Monday was missed. In the last row 26 and 27 February come before the challenge, so just
// two days count.
it.each([
  ['a first day', [], 4, 1],
  ['a third day', [2, 3], 4, 2],
  ['a free weekend', [5, 6], 9, 2],
  ['a missed weekday', [4, 5, 6], 10, 1],
  ['days before the challenge', [-2, -1, 2], 3, 1],
])('pays for a streak, after %s', async (_case, days, today, amount) => {
  cloud.documents.update('groups/birch', { 'teamChallenge.startTimestamp': onMarch(1) });
  // These reviews are written straight into the store, so they build a streak without paying
  // anything.
  for (const day of days)
    cloud.documents.set(`reviews/${day}`, { uid: 'ana', habit: 'greenCommuter', timestamp: onMarch(day) });
  setClock(onMarch(today).toISOString());
  expect((await ask('ana', '/tasks/dailyReview', review)).answer.amount).toBe(amount);
});

it('welcomes a new user with a first tree, once', async () => {
  // The first review pays 30, the cost of a KENYA tree, in place of the usual 1.
  expect((await ask('ben', '/tasks/dailyReview', review)).answer).toMatchObject({
    amount: 30,
    isWelcomeReward: true,
  });
  await ask(undefined, '/magicSignIn', { email: 'cleo@birch.example' });
  // Ben already had his welcome with the review, and Cleo asks twice. All get the answer 30, but
  // each balance must stay at 30.
  for (const uid of ['ben', 'cleo', 'cleo'])
    expect((await ask(uid, '/tasks/welcomeReward', { customer: 'birch' })).answer).toEqual({ amount: 30 });
  for (const uid of ['ben', 'cleo'])
    expect(stored(`users/${uid}`)).toMatchObject({ seedlingsEarned: 30, offset: { seedlings: 30 } });
});

// The id joins a content's name and a number: article 7, or entry 3 in the `deepDive` of
// greenCommuter. The last id is not in `world`, yet it is rewarded once as well.
it.each(['article_7', 'greenCommuter_3', 'article_99999999'])('rewards %s once', async (contentId) => {
  cloud.documents.update('groups/birch', { 'theme.id': 'quenda' });
  const claim = () => ask('ana', '/tasks/contentReward', { contentId, customerId: 'birch' });
  expect(await claim()).toEqual({ status: 200, answer: { message: 'OK' } });
  expect((await claim()).answer).toEqual({ message: 'error' });
  expect(cloud.documents.find('seedlings', ['contentId', '==', contentId])).toHaveLength(1);
});

it('plants whole trees', async () => {
  expect((await ask('ana', '/tasks/plantTrees', { project: 'KENYA', amount: 60 })).status).toBe(200);
  // 60 seedlings at 30 a tree make 2 trees and leave 0. Trees are counted by project beside the
  // balance.
  expect(stored('users/ana')?.offset).toEqual({ seedlings: 0, KENYA: 2 });
  expect(stored('seedlings/allSeedlings')).toEqual({ KENYA: 2 });
  // Spending is kept as an entry with a negative amount, next to the cost of one tree.
  expect(cloud.documents.find('seedlings', ['amount', '<', 0])[0]?.data).toMatchObject({
    amount: -60,
    cost: 30,
    offsetProject: 'KENYA',
    uid: 'ana',
  });
});

it('redeems a voucher once', async () => {
  expect(await ask('ana', '/tasks/validateVIN', { vinPromoCode: 'varnel' })).toEqual({
    status: 200,
    answer: 'Varnel',
  });
  // Upper or lower case makes no difference to the code, so this is the same voucher and is
  // refused. The balance shows one credit of 200 on top of 60.
  expect((await ask('ana', '/tasks/validateVIN', { vinPromoCode: 'VARNEL' })).status).toBe(401);
  expect(stored('users/ana')?.offset).toEqual({ seedlings: 260 });
});

it('hands over a pack once it is paid, at the price that stands in the shop', async () => {
  const { clientSecret } = (await ask('ana', '/stripe/create-payment-intent', orderOf('p10'))).answer;
  const payment = Object.values(cloud.state.payments)[0]!;
  // The order names only a pack and a quantity. The price comes from the store, in cents: 5 euros
  // plus 19 percent tax is 5.95, so 595.
  expect(payment).toMatchObject({ clientSecret, price: 595, currency: 'eur' });
  settlePayment(cloud, payment);
  // Settling the same payment again must not credit it twice: 60 + 10 is 70. Bought seedlings
  // leave `seedlingsEarned` at 10.
  settlePayment(cloud, payment);
  expect(stored('users/ana')).toMatchObject({ seedlingsEarned: 10, offset: { seedlings: 70 } });
});

it('takes a new name everywhere', async () => {
  await ask('ana', '/users/updateDisplayName', { name: 'Ana Lee' });
  // The name is copied into the user's own profile and into one profile for each group, and all of
  // them have to change.
  for (const path of [
    'publicProfiles/ana',
    'groups/birch/publicProfiles/ana',
    'groups/t1/publicProfiles/ana',
  ])
    expect(stored(path)?.displayName).toBe('Ana Lee');
});

it('leaves nothing of a deleted user', async () => {
  // The review and the invitation give the deletion more to find than the documents in `world`.
  await ask('ana', '/tasks/dailyReview', review);
  await ask('ana', '/tasks/createGroupInvite', { groupId: 't1' });
  expect((await ask('ana', '/tasks/deleteUser', undefined, 'PUT')).status).toBe(200);
  // Searches the whole store as text for the uid as a complete string, as in a member list, and as
  // the end of a path.
  expect(JSON.stringify(cloud.state.documents)).not.toMatch(/"ana"|\/ana"/);
  expect(stored('groups/birch')?.members).toEqual(['ben']);
  expect(cloud.state.accounts.some(({ uid }) => uid === 'ana')).toBe(false);
});
