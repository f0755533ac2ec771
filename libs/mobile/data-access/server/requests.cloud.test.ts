/*
 * Checks what the backend calls send and what becomes of them when the backend accepts or refuses.
 * `make` sets the backend's answer, runs one call and reads the request off the `fetch` spy; the
 * test over `ROWS` does this twice per row, with status 200 and then 500. The later tests cover
 * what one request and one answer cannot show: addresses rejected before sending, the retry after
 * a 401, and calls with nobody signed in. They share the spy, so it is cleared before each count.
 */
import { ZuzeProject } from '@sylva/types';
import { createStore } from 'jotai';
import { type Data, withApp } from '../test-app';

const my = withApp({
  world: {
    accounts: [{ uid: 'mira', email: 'mira@birch.example' }],
    documents: { 'users/mira': { customer: 'birch' } },
  },
  uid: 'mira',
  isShared: true,
});

/**
 * The spy gets no implementation of its own, so requests still go through; it only records their
 * arguments.
 */
const fetched = jest.spyOn(global, 'fetch');

/** Makes a call while the backend gives this answer, and tells what became of it and what was sent. */
async function make(call: (data: Data) => unknown, status: number, body: string | object) {
  // `refuse` gives the good answers as well: the status is 200 in the first half of each row's
  // test.
  const endAnswers = my.refuse(undefined, status, body);
  fetched.mockClear();
  // `allSettled` turns a rejection into a value, so `endAnswers` also runs after a call that
  // failed.
  const [outcome] = await Promise.allSettled([call(my.app.data)]);
  endAnswers();
  // Only the first request counts. If none was sent, the defaults keep the destructuring from
  // throwing, and `request` becomes "undefined undefined", which then shows in the comparison.
  const [url, { method, headers, body: sent } = {}] = fetched.mock.calls[0] ?? [];
  const request = `${method} ${String(url).replace(my.cloud.url, '')}`;
  return { outcome, request, headers, body: sent && JSON.parse(String(sent)) };
}

/**
 * One call and what is expected of it. Without `answer` the backend sends an empty text; without
 * `body` or `result` the expected value is undefined.
 */
interface Row {
  call: (data: Data) => unknown;
  request: string;
  body?: object;
  answer?: string | object;
  result?: unknown;
  /** How it fails when the backend says 500 and `REFUSAL`. */
  error?: string;
  /**
   * If set, the request must carry no `Authorization` header.
   */
  needsNoToken?: boolean;
}

/**
 * The calls report this differently: as "No", as "500, No" or, where a row has no `error`, as the
 * status and the whole JSON.
 */
const REFUSAL = { message: 'No' };

const ROWS: Row[] = [
  {
    // The call adds the empty `image` itself, and unwraps `groupId` from the answer.
    call: ({ createTeam }) => createTeam({ name: 'Owls', customerId: 'birch' }),
    request: 'POST /groups/createTeam',
    body: { name: 'Owls', image: '', customerId: 'birch' },
    answer: { groupId: 'owls' },
    result: 'owls',
  },
  {
    call: ({ deleteTeam }) => deleteTeam({ id: 'owls' }),
    request: 'POST /groups/deleteGroup',
    body: { groupId: 'owls' },
  },
  {
    // The answer is empty here, so the resulting id is the one passed in. The next row passes none
    // and gets undefined.
    call: ({ joinTeam }) => joinTeam({ groupId: 'owls' }),
    request: 'POST /groups/joinGroupOrTeam',
    body: { groupId: 'owls' },
    result: 'owls',
  },
  {
    call: ({ joinTeam }) => joinTeam({ authProvider: 'oidc.birch' }),
    request: 'POST /groups/joinGroupOrTeam',
    body: { authProvider: 'oidc.birch' },
  },
  {
    call: ({ leaveGroup }) => leaveGroup('owls'),
    request: 'POST /groups/leaveGroup',
    body: { groupId: 'owls' },
  },
  {
    call: ({ removeMembers }) => removeMembers({ groupId: 'owls', members: ['jonas'] }),
    request: 'POST /groups/removeMembers',
    body: { groupId: 'owls', members: ['jonas'] },
  },
  {
    call: ({ getInviteLink }) => getInviteLink({ groupId: 'owls' }),
    request: 'POST /tasks/createGroupInvite',
    body: { groupId: 'owls' },
    answer: { inviteLink: 'https://sylva.example/invite?id=1' },
    result: 'https://sylva.example/invite?id=1',
  },
  {
    // The text is split at the comma and trimmed: neither the space nor the final line break
    // reaches the backend.
    call: ({ inviteEmails }) =>
      inviteEmails({ teamId: 'owls', emails: 'ana@birch.example, ben@birch.example\n' }),
    request: 'POST /tasks/inviteUsersByEmail',
    body: { teamId: 'owls', emails: ['ana@birch.example', 'ben@birch.example'] },
    answer: { inviteLink: 'https://sylva.example/invite?id=1' },
    result: 'https://sylva.example/invite?id=1',
  },
  {
    // Sends no body at all, while `denyInvitation` below sends an empty object.
    call: ({ fetchInvitation }) => fetchInvitation(),
    request: 'POST /tasks/fetchInvitation',
    answer: { teamName: 'Owls' },
    result: { teamName: 'Owls' },
  },
  {
    call: ({ denyInvitation }) => denyInvitation(),
    request: 'POST /tasks/denyInvitation',
    body: {},
    answer: {},
    result: {},
  },
  {
    // Unwraps `success`, and fails with the bare message, without the status.
    call: ({ consumeInvite }) => consumeInvite('i1'),
    request: 'POST /tasks/consumeInvitation',
    body: { groupInviteId: 'i1' },
    answer: { success: true },
    result: true,
    error: 'No',
  },
  {
    // The caller gives three fields; the call adds `impact` and the two flags.
    call: ({ fetchDailyReview }) => fetchDailyReview({ habit: 'climateLunch', review: 4, customer: 'birch' }),
    request: 'POST /tasks/dailyReview',
    body: {
      habit: 'climateLunch',
      review: 4,
      impact: 0,
      isChallengeHabit: true,
      isLastHabit: true,
      customer: 'birch',
    },
    answer: { name: 'Birch', amount: 2 },
    result: { name: 'Birch', amount: 2 },
  },
  {
    call: ({ fetchDailyActions }) =>
      fetchDailyActions({ habit: 'climateLunch', actions: [{ id: '3', impact: 0 }] }),
    request: 'POST /tasks/dailyActions',
    body: { habit: 'climateLunch', actions: [{ id: '3', impact: 0 }] },
    answer: { amount: 1 },
    result: { amount: 1 },
  },
  {
    call: ({ fetchWelcomeReward }) => fetchWelcomeReward('birch'),
    request: 'POST /tasks/welcomeReward',
    body: { customer: 'birch' },
    answer: { amount: 25 },
    result: { amount: 25 },
  },
  {
    // The result is "success", not the "OK" of the answer.
    call: ({ fetchContentReward }) => fetchContentReward({ contentId: 'article_1', customerId: 'birch' }),
    request: 'POST /tasks/contentReward',
    body: { contentId: 'article_1', customerId: 'birch' },
    answer: { message: 'OK' },
    result: 'success',
    error: 'No',
  },
  {
    // The enum member travels as its value, "KENYA". The error has the status text instead of the
    // answer's body.
    call: ({ plantSeedlings }) => plantSeedlings({ project: ZuzeProject.kenya, amount: 20 }),
    request: 'POST /tasks/plantTrees',
    body: { project: 'KENYA', amount: 20 },
    error: '500: Internal Server Error',
  },
  {
    // The answer is a bare text that becomes `company`. The next row, with an empty code and an
    // empty answer, gives "sylva" and 10 seedlings instead of 200.
    call: ({ redeemCode }) => redeemCode({ code: 'abc' }),
    request: 'POST /tasks/validateVIN',
    body: { vinPromoCode: 'abc' },
    answer: 'Varnel',
    result: { company: 'Varnel', seedlings: 200 },
  },
  {
    call: ({ redeemCode }) => redeemCode({ code: '' }),
    request: 'POST /tasks/validateVIN',
    body: { vinPromoCode: '' },
    result: { company: 'sylva', seedlings: 10 },
  },
  {
    call: ({ fetchPayment }) => fetchPayment({ id: 'pack', region: 'europe' }),
    request: 'POST /stripe/create-payment-intent',
    body: { region: 'europe', products: [{ id: 'pack', quantity: 1 }] },
    answer: { clientSecret: 'secret' },
    result: 'secret',
  },
  {
    // Setting the atom returns the promise of its write function, so `make` can wait for the
    // request.
    call: ({ displayNameState }) => createStore().set(displayNameState, 'Mira'),
    request: 'POST /users/updateDisplayName',
    body: { name: 'Mira' },
  },
  {
    // Without a company the body has no `customer` key at all, not even null.
    call: ({ requestMagicLink }) => requestMagicLink('mira@birch.example'),
    request: 'POST /magicSignIn',
    body: { email: 'mira@birch.example', dev: true },
    answer: { message: 'OK' },
    result: { status: 'magicLink' },
    error: '500, No',
    needsNoToken: true,
  },
  {
    call: ({ requestMagicLink }) => requestMagicLink('mira@birch.example', 'birch'),
    request: 'POST /magicSignIn',
    body: { email: 'mira@birch.example', dev: true, customer: 'birch' },
    answer: { message: 'choose_customer', customers: [{ id: 'birch' }] },
    result: { status: 'chooseCustomer', customers: [{ id: 'birch' }] },
    error: '500, No',
    needsNoToken: true,
  },
  {
    // Only the part after the "@" is sent. An empty list of providers results in "password".
    call: ({ getAuthProvidersByEmail }) => getAuthProvidersByEmail('mira@birch.example'),
    request: 'POST /tasks/fetchAuthProvider',
    body: { suffix: 'birch.example' },
    answer: { authProviders: [] },
    result: ['password'],
    error: '500, {"message":"No"}',
    needsNoToken: true,
  },
];

// Rows with the same request, such as the two of `joinTeam`, share a title; the compared bodies
// tell them apart.
it.each(ROWS.map((row) => [row.request, row] as const))(
  '%s',
  async (_name, { call, request, body, answer = '', result, error, needsNoToken }) => {
    // Fetched before `make` clears the spy, so a request made for the token is not taken for the
    // call's own.
    const token = await my.app.data.getUserAuthToken();
    // The token is sent as it is, without "Bearer" before it.
    const headers = { 'Content-Type': 'application/json', ...(!needsNoToken && { Authorization: token }) };
    expect(await make(call, 200, answer)).toEqual({
      outcome: { status: 'fulfilled', value: result },
      request,
      headers,
      body,
    });
    // The request was compared above, so only the outcome matters here. `toEqual` looks at the
    // error's message, not at its class.
    const { outcome } = await make(call, 500, REFUSAL);
    expect(outcome).toEqual({
      status: 'rejected',
      reason: new Error(error ?? `500: ${JSON.stringify(REFUSAL)}`),
    });
  },
);

// A letter outside ASCII, an empty piece after the last comma, a semicolon, which does not
// separate addresses, and no address at all. One bad address stops the whole list: "ana" is not
// invited either.
it.each(['müller@birch.example', 'ana@birch.example,', 'ana@birch.example;ben@birch.example', ''])(
  'invites nobody when the addresses are %j',
  async (emails) => {
    fetched.mockClear();
    await expect(my.app.data.inviteEmails({ teamId: 'owls', emails })).rejects.toThrow('invalid-email');
    expect(fetched).not.toHaveBeenCalled();
  },
);

// Both refusals have status 401, so the text alone decides. "Unauthorized" leads to two sends with
// one token refresh between them (`times - 1`), "Not eligible" to one send and no refresh. The
// refusal lasts through the retry, so both calls fail in the end.
it.each([
  ['once more with a fresh token when the one it sent is refused', 'Unauthorized', 2],
  ['a voucher’s code only once when it is not eligible', 'Not eligible', 1],
])('sends %s', async (_what, refusal, times) => {
  const accept = my.refuse('/tasks/validateVIN', 401, refusal);
  fetched.mockClear();
  await expect(my.app.data.redeemCode({ code: 'abc' })).rejects.toThrow(`401: ${refusal}`);
  accept();
  const sent = fetched.mock.calls.map(([url]) => String(url));
  expect(sent.filter((url) => url.endsWith('/tasks/validateVIN'))).toHaveLength(times);
  expect(sent.filter((url) => url.includes('securetoken'))).toHaveLength(times - 1);
});

it('sends nothing when nobody is signed in', async () => {
  await my.app.data.signOut();
  // Cleared after the sign-out, so that requests of `signOut` itself do not count.
  fetched.mockClear();
  const { createTeam, updateProfile, hasViewedContent } = my.app.data;
  for (const call of [
    createTeam({ name: 'Owls', customerId: 'birch' }),
    updateProfile({ streak: 1 }),
    hasViewedContent('article_1'),
  ])
    await expect(call).rejects.toMatchObject({ code: 'auth/no-user', message: '[auth/no-user]' });
  expect(fetched).not.toHaveBeenCalled();
});
