/*
 * Plays whole sign-ins through `my.app.data` against a cloud seeded with the accounts, groups and
 * invitations of `world`. The sign-on at the identity provider is mocked: a test lets it return a
 * token or fail. Results are read from the returned status and also from what the cloud holds
 * afterwards, such as mails, documents and account names. Links for the later steps are taken from
 * those mails.
 */
import { createStore } from 'jotai';
import { makeIdentityToken } from '../../../../local-cloud/identity-provider/identity-token';
import { withApp } from '../test-app';

const signOn = jest.fn();
// `doMock` is not lifted above the imports, so the factory can use `signOn`, but it affects only
// modules that are loaded after this line.
jest.doMock('../../platform/sign-on', () => ({ signOn }));

const provider = {
  id: 'oidc.birch',
  name: 'Birch',
  issuer: 'https://id.birch.example',
  clientId: 'sylva',
  icon: '',
};
const group = { type: 'team', customer: 'birch', members: ['mira'], isLocked: true };
/**
 * Each account stands for one path: `mira` has signed in by mail before, `ben` has not, `gone` is
 * disabled and `sam` has two companies. The two invitations lead to the same locked team and
 * differ only in `consumable`.
 */
const world = {
  accounts: [
    { uid: 'mira', email: 'mira@birch.example', customers: ['birch'], methods: ['emailLink'] },
    { uid: 'ben', email: 'ben@birch.example', customers: ['birch'] },
    { uid: 'gone', email: 'gone@birch.example', disabled: true },
    { uid: 'sam', email: 'sam@partner.example', customers: ['birch', 'quenda'] },
  ],
  documents: {
    'groups/birch': { id: 'birch', type: 'mainGroup', customer: 'birch', members: [] },
    'groups/owls': { id: 'owls', ...group },
    'groupInvites/shared': { group: 'owls', referrer: 'mira', consumable: false },
    'groupInvites/mailed': { group: 'owls', referrer: 'mira', consumable: true },
  },
  providers: [provider],
};

const my = withApp({ world });

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());
afterEach(() => jest.restoreAllMocks());

type Input = Parameters<typeof my.app.data.signIn>[0];
const signIn = (input: Partial<Input>) =>
  my.app.data.signIn({ providers: [provider], email: '', terms: true, ...input });

// The order of the checks matters: the first case also has a bad address, but the terms are
// checked before it. In the last case, "user-not-found" becomes "not-work-email" because the
// address is at a public mail service.
it.each<[error: string, input: Partial<Input>]>([
  ['terms-and-conditions', { terms: false, email: 'mira' }],
  ['invalid-email', { provider: 'password', email: 'mira' }],
  ['provider-not-found', { provider: 'oidc.oak' }],
  ['user-disabled', { provider: 'password', email: 'gone@birch.example' }],
  ['user-not-found', { provider: 'password', email: 'nobody@birch.example' }],
  ['not-work-email', { provider: 'password', email: 'nobody@gmail.com' }],
])('fails with "%s"', async (error, input) => {
  // An `Error` as the expected value compares the whole message, where a string would also accept
  // a part of it.
  await expect(signIn(input)).rejects.toThrow(new Error(error));
});

it('mails a link, but first lets a user of several companies choose one', async () => {
  expect(await signIn({ provider: 'password', email: 'mira@birch.example' })).toEqual({
    status: 'magicLink',
  });
  expect(await signIn({ email: 'sam@partner.example' })).toMatchObject({
    status: 'chooseCustomer',
    customers: [{ id: 'birch' }, { id: 'quenda' }],
  });
  expect(await signIn({ email: 'sam@partner.example', customer: 'birch' })).toEqual({ status: 'magicLink' });
  // `sam` asked twice but got one mail, since the request that was answered with a choice of
  // companies sends none.
  expect(my.cloud.state.mails.map(({ to }) => to)).toEqual(['mira@birch.example', 'sam@partner.example']);
});

const isSignedOnAs = (email: string) =>
  signOn.mockResolvedValue(makeIdentityToken(provider, { email, name: 'Ben' }));

// "locked" comes about when accepting the invitation fails with "Group is locked": `enterTeam`
// then joins the company alone. Without an invitation it joins the company as well, but reports
// "sso".
it.each([
  ['company itself', undefined, 'sso', ['birch']],
  ['company when the invitation opens no locked team', 'shared', 'locked', ['birch']],
  ['team of an invitation', 'mailed', 'sso', ['birch', 'owls']],
])('brings a user who signs in at the company into the %s', async (_where, invite, status, groups) => {
  isSignedOnAs('ben@birch.example');
  // No `provider` is chosen here, so the e-mail address decides.
  expect(await signIn({ email: 'ben@birch.example', invite })).toEqual({ status });
  expect(my.app.data.getUser().uid).toBe('ben');
  expect(my.cloud.documents.get<{ groups: string[] }>('users/ben')?.groups).toEqual(groups);
});

it('mails a link to a user who has signed in by mail before, but not after a cancelled sign-in', async () => {
  isSignedOnAs('mira@birch.example');
  expect(await signIn({ provider: 'oidc.birch', email: 'mira@birch.example' })).toEqual({
    status: 'magicLink',
  });
  // A company provider skips the address check at the top of `signIn`. The address is first
  // checked when the sign-in falls back to mail, which has its own error code.
  await expect(signIn({ provider: 'oidc.birch' })).rejects.toThrow('no-sso-invalid-email');
  signOn.mockRejectedValue(new Error('cancel'));
  await expect(signIn({ provider: 'oidc.birch', email: 'mira@birch.example' })).rejects.toThrow('cancel');
  expect(my.cloud.state.mails).toHaveLength(1);
});

it.each([
  ['oidc.birch', 'sylva-dev-auth://cb/'],
  ['oidc.quenda-staging', 'sylva-dev-auth:/'],
])('tells %s which address leads back to the app', async (id, redirect) => {
  // The sign-on fails after it has received its arguments, so the test can read them without
  // completing a sign-in.
  signOn.mockRejectedValue(new Error('cancel'));
  const { issuer, clientId } = provider;
  const signingIn = my.app.data.signInWithSSO({ ...provider, id }, 'mira@birch.example');
  await expect(signingIn).rejects.toThrow('cancel');
  expect(signOn).toHaveBeenLastCalledWith({ issuer, clientId, redirect, loginHint: 'mira@birch.example' });
});

it('completes a mailed link once, also in an app that was started by it', async () => {
  await signIn({ email: 'sam@partner.example', customer: 'quenda' });
  const [{ link } = { link: '' }] = my.cloud.state.mails;
  await my.start();
  const { signInWithMagicLink, signInProcessingState, handledInviteState } = my.app.data;
  const store = createStore();
  const open = async (address: string) => [
    await signInWithMagicLink(address, store),
    store.get(signInProcessingState),
    store.get(handledInviteState),
  ];
  store.set(handledInviteState, false);
  const invitation = `${my.cloud.appUrl}/invite?id=mailed`;
  // An invitation is not a sign-in link, so it comes back unchanged and neither state is touched.
  expect(await open(invitation)).toEqual([invitation, false, false]);
  // Somebody taps twice, and on an older link as well.
  const old = link.replace(/(?<=oobCode=)[^&]+/, 'old');
  // The two equal links share one run. The old one fails by itself, but returns no error page,
  // because the good link is still running or has already signed the user in. Which of the two
  // holds depends on timing, hence `any(Boolean)`.
  expect(await Promise.all([link, old, link].map(open))).toEqual([
    [my.cloud.appUrl, true, true],
    [undefined, true, expect.any(Boolean)],
    [my.cloud.appUrl, true, true],
  ]);
  expect(my.app.data.getUser().uid).toBe('sam');
  expect(await open(link)).toEqual([undefined, true, true]);
  await my.app.accounts.signOut();
  // With nobody signed in and no other link running, the same used link now leads to the error
  // page and ends the processing state.
  expect(await open(link)).toEqual([`${my.cloud.appUrl}/sign-in?error=1`, false, true]);
});

it.each([
  ['is unknown', 'nobody@birch.example', 'user-not-found'],
  ['has to choose a company', 'sam@partner.example', undefined],
])('lets the first link sign in when a second address %s', async (_what, email, failure) => {
  await signIn({ provider: 'password', email: 'ben@birch.example' });
  const second = await signIn({ provider: 'password', email }).catch(({ message }) => message);
  if (failure) expect(second).toBe(failure);
  // Signing in needs the address that the link was mailed to. This works only if the second
  // request has put the first address back in the store.
  await my.app.data.signInWithMagicLink(my.cloud.state.mails[0]!.link!, createStore());
  expect(my.app.data.getUser().uid).toBe('ben');
});

it('stores names in the order in which they were chosen, and says when one is refused', async () => {
  await my.signIn('mira');
  const { mayFail } = my.cloud;
  let delay = 50;
  // The first call waits 50 - 40 = 10 ms and the next gets -30, which means practically no wait.
  // If both names were sent at once, "Mira" would arrive first and "Mi" would overwrite it.
  my.cloud.mayFail = () => new Promise((resolve) => setTimeout(resolve, (delay -= 40)));
  const store = createStore();
  const { displayNameState } = my.app.data;
  await Promise.all(['Mi', 'Mira'].map((name) => store.set(displayNameState, name)));
  expect(my.cloud.state.accounts[0]?.name).toBe('Mira');
  my.cloud.mayFail = mayFail;
  const refused = store.set(displayNameState, ' ');
  // The chosen name shows before the backend has answered, and gives way to the last accepted one
  // after a refusal.
  expect(store.get(displayNameState)).toBe(' ');
  await expect(refused).rejects.toThrow('400: A name, please');
  expect(store.get(displayNameState)).toBe('Mira');

  const refusedMeanwhile = store.set(displayNameState, ' ');
  const accepted = store.set(displayNameState, 'Mira Lee');
  await expect(refusedMeanwhile).rejects.toThrow('400: A name, please');
  // The refusal of an older choice must not undo the newer name, which is still on its way.
  expect(store.get(displayNameState)).toBe('Mira Lee');
  await accepted;
  expect(store.get(displayNameState)).toBe('Mira Lee');
  expect(my.cloud.state.accounts[0]?.name).toBe('Mira Lee');
});

it('signs out only after the backend has deleted the account', async () => {
  await my.signIn('mira');
  const { deleteAccount, getUser } = my.app.data;
  const accept = my.refuse('/tasks/deleteUser', 403, 'Not now');
  await expect(deleteAccount()).rejects.toThrow('403: Not now');
  // The refused request throws before the session is ended, so the user stays signed in and can
  // try again.
  expect(getUser().uid).toBe('mira');
  accept();
  await deleteAccount();
  expect(getUser).toThrow('[auth/no-user]');
  expect(my.cloud.state.accounts.map(({ uid }) => uid)).not.toContain('mira');
});
