/*
 * Runs the sign-in with a company's provider against a local cloud over real HTTP, from the
 * sign-in page to the exchange of the code for a token. One cloud serves all tests. `answerPage`
 * plays the user who fills in the page and `exchange` plays the app that trades the code in; the
 * tests vary one value at a time to see each check refuse.
 */
import { createHash } from 'node:crypto';
import { type LocalCloud, startLocalCloud } from '../server';
import { readIdentityToken } from './identity-token';

/**
 * The app keeps this to itself and sends only its hash at first. Showing the text itself at the
 * exchange proves that the same app is asking.
 */
const VERIFIER = 'a-long-and-random-text-that-only-the-app-knows';
const APP = 'http://app.example';

let cloud: LocalCloud;
let issuer: string;

beforeAll(async () => {
  cloud = await startLocalCloud({
    appUrl: APP,
    world: { accounts: [{ uid: 'mira', email: 'mira@birch.example', name: 'Mira Holm' }] },
  });
  // The issuer contains the cloud's own address, which is known only after the start, so the
  // provider is added to the state afterwards.
  issuer = `${cloud.url}/identity-provider/birch`;
  cloud.state.providers = [{ id: 'oidc.birch', name: 'Birch', icon: '', issuer, clientId: 'sylva' }];
});
afterAll(() => cloud.stop());

const asked = {
  client_id: 'sylva',
  response_type: 'code',
  redirect_uri: `${APP}/auth/callback`,
  state: 'abc',
  code_challenge: createHash('sha256').update(VERIFIER).digest('base64url'),
  code_challenge_method: 'S256',
};

/**
 * Redirects are not followed, because the tests read the `location` header and nothing runs at the
 * app's address.
 */
const form = (address: string, fields: Record<string, string>) =>
  fetch(address, { method: 'POST', body: new URLSearchParams(fields), redirect: 'manual' });

/** Where the app's user is sent after answering the sign-in page. */
async function answerPage(fields: Record<string, string>): Promise<URL> {
  const { authorization_endpoint } = await (await fetch(`${issuer}/.well-known/openid-configuration`)).json();
  const answer = await form(`${authorization_endpoint}?${new URLSearchParams(asked)}`, fields);
  return new URL(answer.headers.get('location') ?? '');
}

/**
 * `change` is spread last, so a test can replace any one field of an exchange that is otherwise
 * right.
 */
const exchange = (code: string | null, change = {}) =>
  form(`${issuer}/token`, {
    grant_type: 'authorization_code',
    code: `${code}`,
    client_id: 'sylva',
    redirect_uri: asked.redirect_uri,
    code_verifier: VERIFIER,
    ...change,
  });

it('says who signed in, once', async () => {
  const { origin, pathname, searchParams } = await answerPage({ email: 'mira@birch.example' });
  expect(origin + pathname).toBe(asked.redirect_uri);
  expect(searchParams.get('state')).toBe('abc');

  const [provider] = cloud.state.providers;
  const { id_token } = await (await exchange(searchParams.get('code'))).json();
  expect(provider && readIdentityToken(provider, id_token)).toMatchObject({
    email: 'mira@birch.example',
    name: 'Mira Holm',
  });
  // The first exchange used the code up, so the same request now fails.
  expect((await exchange(searchParams.get('code'))).status).toBe(400);
});

// Each row gets a fresh, valid code and spoils one field, so the 400 can come only from the check
// of that field.
it.each([
  ['code verifier', { code_verifier: 'guessed' }],
  ['address to return to', { redirect_uri: `${APP}/elsewhere` }],
  ['client', { client_id: 'other' }],
])('gives nothing for a code with another %s', async (_what, change) => {
  const { searchParams } = await answerPage({ email: 'mira@birch.example' });
  expect((await exchange(searchParams.get('code'), change)).status).toBe(400);
});

it('reports a cancel', async () => {
  // A form without an email is how the page says that the user gave up.
  expect((await answerPage({})).searchParams.get('error')).toBe('access_denied');
});

it.each([
  ['sends nobody to a stranger', { redirect_uri: 'http://stranger.example' }],
  ['asks for a code challenge', { code_challenge: '' }],
  ['asks for a state', { state: '' }],
])('%s', async (_rule, change) => {
  const answer = await form(`${issuer}/authorize?${new URLSearchParams({ ...asked, ...change })}`, {
    email: 'mira@birch.example',
  });
  // The missing `location` matters as much as the status: when the request itself is bad, not even
  // an error may be sent to the address it names.
  expect([answer.status, answer.headers.get('location')]).toEqual([400, null]);
});
