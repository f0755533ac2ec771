import { identityToken } from '../accounts/tokens';
import type { Fields } from '../documents/documents';
import { type LocalCloud, startLocalCloud } from '../server';
import type { World } from '../world/world';
import { settlePayment } from './payments';

const project = (uid: string, cost: number) => ({ id: 1, attributes: { uid, cost } });
const reward = (seedlings: number, customerId: string) => [
  { seedlings, customer: { data: { id: 1, attributes: { customerId } } } },
];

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
        attributes: { uid: 'zuze', projects: { data: [project('KENYA', 25), project('NEPAL', 30)] } },
      },
    ],
  },
  providers: [{ id: 'oidc.birch', name: 'Birch', icon: '', issuer: 'http://birch', clientId: 'sylva' }],
};

let cloud: LocalCloud;
beforeEach(async () => (cloud = await startLocalCloud({ world, appUrl: 'http://app.example' })));
afterEach(() => cloud.stop());

/** Sends a request as `uid`, or as nobody, and gives the status and the answer. */
async function ask(uid: string | undefined, path: string, body?: object, method = 'POST') {
  const account = cloud.state.accounts.find((each) => each.uid === uid);
  const answer = await fetch(cloud.url + path, {
    method,
    headers: {
      'Content-Type': 'application/json',
      ...(account && { Authorization: identityToken(cloud, account, 'emailLink') }),
    },
    body: body && JSON.stringify(body),
  });
  const text = await answer.text();
  const isJson = answer.headers.get('content-type')?.includes('json');
  return { status: answer.status, answer: isJson ? JSON.parse(text) : text };
}

const stored = (path: string) => cloud.documents.get<Fields>(path);
const setClock = (now: string) => (cloud.state.clockOffset = Date.parse(now) - Date.now());

it.each<[string, string | undefined, string, object | undefined, number, unknown]>([
  ['a task without a token', undefined, '/groups/createTeam', { name: 'A' }, 401, 'Unauthorized'],
  ['a JSON task without a token', undefined, '/tasks/contentReward', {}, 401, { message: 'Unauthorized' }],
  [
    'an unknown address',
    undefined,
    '/magicSignIn',
    { email: 'x@birch.example' },
    404,
    { message: 'User Not Found' },
  ],
  [
    'a disabled account',
    undefined,
    '/magicSignIn',
    { email: 'off@birch.example' },
    403,
    { message: 'User Disabled' },
  ],
  ['a team twice', 'ana', '/groups/joinGroupOrTeam', { groupId: 't1' }, 400, 'User already a member'],
  [
    'a team of another company',
    'ana',
    '/groups/joinGroupOrTeam',
    { groupId: 'other' },
    403,
    'This group belongs to another company',
  ],
  [
    'a group that is gone',
    'ana',
    '/groups/joinGroupOrTeam',
    { groupId: 'nope' },
    404,
    'There is no such group',
  ],
  [
    'deleting a team as no lead',
    'ben',
    '/groups/deleteGroup',
    { groupId: 't1' },
    403,
    'Only a lead of the team may do this',
  ],
  [
    'inviting as a stranger',
    'ben',
    '/tasks/createGroupInvite',
    { groupId: 't1' },
    403,
    'Only members may invite',
  ],
  [
    'an invitation that is gone',
    'ben',
    '/tasks/consumeInvitation',
    { groupInviteId: 'x' },
    404,
    { message: 'There is no such invitation' },
  ],
  [
    'part of a tree',
    'ana',
    '/tasks/plantTrees',
    { project: 'KENYA', amount: 26 },
    400,
    'This cannot be planted',
  ],
  [
    'a negative tree',
    'ana',
    '/tasks/plantTrees',
    { project: 'KENYA', amount: -25 },
    400,
    'This cannot be planted',
  ],
  [
    'more trees than seedlings',
    'ana',
    '/tasks/plantTrees',
    { project: 'KENYA', amount: 75 },
    400,
    'Not enough seedlings',
  ],
  ['half a voucher', 'ana', '/tasks/validateVIN', { vinPromoCode: 'GRO' }, 401, 'Not eligible'],
  [
    'an unknown pack',
    'ana',
    '/stripe/create-payment-intent',
    { region: 'eu', products: [{ id: 'p9', quantity: 1 }] },
    400,
    'No such pack',
  ],
])('refuses %s', async (_case, uid, path, body, status, answer) => {
  expect(await ask(uid, path, body)).toEqual({ status, answer });
});

it('mails a sign-in link, lets testers in at once and asks who belongs to two companies', async () => {
  expect((await ask(undefined, '/magicSignIn', { email: 'Cleo@birch.example' })).answer).toEqual({});
  expect(cloud.state.mails).toMatchObject([{ to: 'cleo@birch.example' }]);
  expect(stored('users/cleo')).toMatchObject({ customer: 'birch', groups: ['birch'] });
  expect(stored('groups/birch/publicProfiles/cleo')).toEqual({ displayName: 'Cleo', seedlingsEarned: 0 });

  const sam = { email: 'sam@partner.example' };
  expect((await ask(undefined, '/magicSignIn', sam)).answer).toEqual({
    message: 'choose_customer',
    customers: [{ id: 'birch' }, { id: 'quenda' }],
  });
  expect((await ask(undefined, '/magicSignIn', { ...sam, customer: 'birch' })).answer).toEqual({});
  expect((await ask(undefined, '/magicSignIn', { email: 'test@birch.example' })).answer.token).toBeDefined();
});

it('knows the identity provider of an address', async () => {
  expect((await ask(undefined, '/tasks/fetchAuthProvider', { suffix: 'birch.example' })).answer).toEqual({
    authProviders: ['oidc.birch'],
  });
  expect((await ask(undefined, '/tasks/fetchAuthProvider', { suffix: 'oak.example' })).answer).toEqual({});
});

it('makes a team, moves people between teams and ends one with its last member', async () => {
  const { groupId } = (
    await ask('ben', '/groups/createTeam', { name: 'Foxes', image: '', customerId: 'birch' })
  ).answer;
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

  expect((await ask('ana', '/groups/joinGroupOrTeam', { groupId })).answer).toEqual({ id: groupId });
  expect(stored('users/ana')?.groups).toEqual(['birch', groupId]);
  expect(stored('groups/t1')).toBeUndefined();
  expect(stored('groups/birch')?.teams).toEqual([groupId]);

  // The lead leaves, so the other member leads on.
  await ask('ben', '/groups/leaveGroup', { groupId });
  expect(stored(`groups/${groupId}`)).toMatchObject({ members: ['ana'], admins: ['ana'] });
});

it('invites by mail, also into a team that was locked since', async () => {
  const emails = ['Ben@birch.example', 'new@birch.example'];
  const { inviteLink } = (await ask('ana', '/tasks/inviteUsersByEmail', { teamId: 't1', emails })).answer;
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

  const shared = (await ask('ana', '/tasks/createGroupInvite', { groupId: 't1' })).answer.inviteLink;
  cloud.documents.update('groups/t1', { isLocked: true });
  const groupInviteId = new URL(shared).searchParams.get('id');
  expect(await ask('ben', '/tasks/consumeInvitation', { groupInviteId })).toEqual({
    status: 403,
    answer: { message: 'Group is locked' },
  });
  expect((await ask('ben', '/tasks/consumeInvitation', {})).answer).toEqual({ success: true });
  expect(stored('groups/t1')?.members).toEqual(['ana', 'ben']);
  expect((await ask('ben', '/tasks/fetchInvitation')).answer).toEqual({});
  expect((await ask('ben', '/tasks/consumeInvitation', {})).answer).toEqual({ success: false });
});

it('forgets an invitation that was declined', async () => {
  await ask('ana', '/tasks/inviteUsersByEmail', { teamId: 't1', emails: ['ben@birch.example'] });
  await ask('ben', '/tasks/denyInvitation', {});
  expect((await ask('ben', '/tasks/fetchInvitation')).answer).toEqual({});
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
  setClock('2026-03-02T23:30:00Z'); // already Tuesday where Ana lives
  const first = await ask('ana', '/tasks/dailyReview', review);
  expect(first.answer).toEqual({ name: 'Birch', amount: 1, isWelcomeReward: false });
  setClock('2026-03-03T12:00:00Z');
  expect(await ask('ana', '/tasks/dailyReview', review)).toEqual(first);

  expect(stored('users/ana')).toMatchObject({ seedlingsEarned: 11, offset: { seedlings: 61 } });
  expect(stored('groups/t1')?.seedlingsEarnedPerMember).toBe(11);
  expect(stored('groups/t1/publicProfiles/ana')?.seedlingsEarned).toBe(11);
  expect(stored('groups/birch')).toMatchObject({ seedlingsEarned: 1, reviews: { totalReviews: 1 } });
  expect(cloud.documents.find('reviews')).toHaveLength(1);

  const actions = { habit: 'greenCommuter', actions: [{ id: '1', impact: 200 }] };
  expect((await ask('ana', '/tasks/dailyActions', actions)).answer).toEqual({ amount: 1 });
  expect((await ask('ana', '/tasks/dailyActions', actions)).answer).toEqual({ amount: 1 });
  expect(stored('users/ana')?.seedlingsEarned).toBe(12);
});

it('pays more for a streak, which a free weekend does not end', async () => {
  const amounts = [];
  // Wednesday to Friday, then Monday, then Wednesday
  for (const day of ['04', '05', '06', '09', '11']) {
    setClock(`2026-03-${day}T09:00:00Z`);
    amounts.push((await ask('ana', '/tasks/dailyReview', review)).answer.amount);
  }
  expect(amounts).toEqual([1, 1, 2, 2, 1]);
});

it('welcomes a new user with a first tree, once', async () => {
  expect((await ask('ben', '/tasks/dailyReview', review)).answer).toMatchObject({
    amount: 25,
    isWelcomeReward: true,
  });
  await ask(undefined, '/magicSignIn', { email: 'cleo@birch.example' });
  expect((await ask('cleo', '/tasks/welcomeReward', { customer: 'birch' })).answer).toEqual({ amount: 25 });
  expect((await ask('cleo', '/tasks/welcomeReward', { customer: 'birch' })).answer).toEqual({ amount: 25 });
  expect(stored('users/cleo')).toMatchObject({ seedlingsEarned: 25, offset: { seedlings: 25 } });
});

it.each(['article_7', 'greenCommuter_3'])('rewards %s once', async (contentId) => {
  const claim = () => ask('ana', '/tasks/contentReward', { contentId, customerId: 'birch' });
  expect(await claim()).toEqual({ status: 200, answer: { message: 'OK' } });
  expect((await claim()).answer).toEqual({ message: 'error' });
  expect(cloud.documents.find('seedlings', ['contentId', '==', contentId])).toHaveLength(1);
});

it('plants whole trees', async () => {
  expect((await ask('ana', '/tasks/plantTrees', { project: 'KENYA', amount: 50 })).status).toBe(200);
  expect(stored('users/ana')?.offset).toEqual({ seedlings: 10, KENYA: 2 });
  expect(stored('seedlings/allSeedlings')).toEqual({ KENYA: 2 });
  expect(cloud.documents.find('seedlings', ['amount', '<', 0])[0]?.data).toMatchObject({
    amount: -50,
    cost: 25,
    offsetProject: 'KENYA',
    uid: 'ana',
  });
});

it('redeems a voucher once', async () => {
  expect(await ask('ana', '/tasks/validateVIN', { vinPromoCode: 'varnel' })).toEqual({
    status: 200,
    answer: 'Varnel',
  });
  expect((await ask('ana', '/tasks/validateVIN', { vinPromoCode: 'VARNEL' })).status).toBe(401);
  expect(stored('users/ana')?.offset).toEqual({ seedlings: 260 });
});

it('hands over a pack once it is paid, at the price that stands in the shop', async () => {
  const order = { region: 'eu', products: [{ id: 'p10', quantity: 1 }] };
  const { clientSecret } = (await ask('ana', '/stripe/create-payment-intent', order)).answer;
  const payment = Object.values(cloud.state.payments)[0]!;
  expect(payment).toMatchObject({ clientSecret, price: 595, currency: 'eur' });
  settlePayment(cloud, payment);
  settlePayment(cloud, payment);
  expect(stored('users/ana')).toMatchObject({ seedlingsEarned: 10, offset: { seedlings: 70 } });
});

it('takes a new name everywhere', async () => {
  await ask('ana', '/users/updateDisplayName', { name: 'Ana Lee' });
  for (const path of [
    'publicProfiles/ana',
    'groups/birch/publicProfiles/ana',
    'groups/t1/publicProfiles/ana',
  ])
    expect(stored(path)?.displayName).toBe('Ana Lee');
});

it('leaves nothing of a deleted user', async () => {
  await ask('ana', '/tasks/dailyReview', review);
  expect((await ask('ana', '/tasks/deleteUser', undefined, 'PUT')).status).toBe(200);
  expect(Object.keys(cloud.state.documents).filter((path) => path.includes('ana'))).toEqual([]);
  expect(cloud.documents.find('seedlings', ['uid', '==', 'ana'])).toEqual([]);
  expect(stored('groups/birch')?.members).toEqual(['ben']);
  expect(cloud.state.accounts.some(({ uid }) => uid === 'ana')).toBe(false);
});
