/*
 * Plays the sign-on service of every company in the cloud's provider list. The app sends its user
 * to `authorize`, where the page is shown and its answer posted back; a code then goes to the
 * app's address, and `token` trades that code for a signed identity token. The two steps share
 * `grants`, which lives in memory for as long as the router does. Every route finds its provider
 * anew from the name in the path, so changes to the provider list count at once.
 */
import { createHash, randomUUID } from 'node:crypto';
import { type Request, Router } from 'express';
import { readSettings } from '../../libs/mobile/platform/settings/schema';
import { accountWithEmail } from '../accounts/accounts';
import { type Cloud, Refusal, type SignInProvider } from '../cloud';
import { makeIdentityToken, publicKeys } from './identity-token';
import { signInPage } from './sign-in-page';

/** What the app asked for when it sent its user here. */
interface Asked {
  redirect: string;
  state: string;
  /**
   * The hash of a text that the app keeps until it trades the code in.
   */
  challenge: string;
}

/**
 * What is remembered under a code, so that the token step can compare the app's second request
 * with its first.
 */
interface Grant extends Asked {
  provider: SignInProvider;
  email: string;
}

/**
 * Must give the same text as the app's own calculation: SHA-256 in base64url, without padding.
 */
const s256 = (verifier: string) => createHash('sha256').update(verifier).digest('base64url');

/** A company knows what its people are called, also before they use sylva: "jo.birch@…" is Jo Birch. */
const nameFrom = (email: string) =>
  email
    .replace(/@.*/, '')
    .split(/[._-]+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** The sign-on of each company in the provider list, by OpenID Connect with PKCE. */
export function identityProvider(cloud: Cloud): Router {
  const router = Router();
  // Codes that were handed out and not yet traded in. Each one leaves the map at the first attempt
  // to use it.
  const grants = new Map<string, Grant>();
  const { AUTH_SCHEME } = readSettings({ ...process.env, ENV: 'dev' });

  function providerOf(request: Request<{ name: string }>): SignInProvider {
    const issuer = `${cloud.url}/identity-provider/${request.params.name}`;
    // Providers are matched by their full issuer address, so one whose issuer lies elsewhere is
    // not served here.
    const provider = cloud.state.providers.find((known) => known.issuer === issuer);
    if (!provider) throw new Refusal(404, 'No company signs in here');
    return provider;
  }

  /** Reads the app's request. If the address to return to is not the app's, the user is not sent there. */
  function askedBy(request: Request, { clientId }: SignInProvider): Asked {
    const { client_id, redirect_uri, state, code_challenge, code_challenge_method } = request.query;
    const redirect = String(redirect_uri);
    // The address has to equal one of these exactly; a mere prefix would let other addresses
    // through. A missing one becomes the text "undefined" and is refused too.
    const isOurs = [`${AUTH_SCHEME}:/`, `${AUTH_SCHEME}://cb/`, `${cloud.appUrl}/auth/callback`].includes(
      redirect,
    );
    if (client_id !== clientId || !isOurs) throw new Refusal(400, 'This is not the app it says it is');
    if (!state || !code_challenge || code_challenge_method !== 'S256')
      throw new Refusal(400, 'The app must send a state and a code challenge');
    return { redirect, state: String(state), challenge: String(code_challenge) };
  }

  const route = '/identity-provider/:name';
  // Registered before the routes, so that an ordered failure strikes before any of them answers.
  // Inside `use` Express moves the matched part of the path to `baseUrl`, hence the two are joined
  // again.
  router.use(route, async (request, _response, next) => {
    await cloud.mayFail(request.baseUrl + request.path);
    next();
  });

  router.get(`${route}/.well-known/openid-configuration`, (request, response) => {
    const { issuer } = providerOf(request);
    response.json({
      issuer,
      authorization_endpoint: `${issuer}/authorize`,
      token_endpoint: `${issuer}/token`,
      jwks_uri: `${issuer}/keys`,
      response_types_supported: ['code'],
      subject_types_supported: ['public'],
      id_token_signing_alg_values_supported: ['RS256'],
      code_challenge_methods_supported: ['S256'],
      scopes_supported: ['openid', 'profile', 'email'],
    });
  });
  router.get(`${route}/keys`, (_request, response) => void response.json(publicKeys()));

  router
    .route(`${route}/authorize`)
    .get((request, response) => {
      const provider = providerOf(request);
      // Called only for its checks: a bad request is refused before the user sees a page.
      askedBy(request, provider);
      // The part after the dot names the company: `oidc.birch` gives `birch`, and the page offers
      // the accounts that have it among their customers.
      const company = provider.id.split('.')[1] ?? '';
      const people = cloud.state.accounts.filter(({ customers }) => customers.includes(company));
      const hint = String(request.query.login_hint ?? '');
      response.type('html').send(signInPage(provider, people, hint));
    })
    .post((request, response) => {
      const provider = providerOf(request);
      const asked = askedBy(request, provider);
      const { email } = request.body;
      const answer = new URLSearchParams({ state: asked.state });
      if (email) {
        const code = randomUUID();
        grants.set(code, { ...asked, provider, email });
        answer.set('code', code);
      } else answer.set('error', 'access_denied');
      // 303 makes the browser fetch the app's address with GET, though it has just sent a POST.
      // The state goes back on success and on cancel alike, so the app can match the answer to its
      // request.
      response.redirect(303, `${asked.redirect}?${answer}`);
    });

  router.post(`${route}/token`, (request, response) => {
    const provider = providerOf(request);
    const { code, client_id, redirect_uri, code_verifier = '' } = request.body;
    const grant = grants.get(code);
    // Removed before the checks, so a failed attempt uses the code up as well.
    grants.delete(code);
    // An unknown code leaves `grant` undefined; the first comparison then fails and the later
    // lines never touch it.
    const isRightful =
      grant?.provider.issuer === provider.issuer &&
      client_id === provider.clientId &&
      redirect_uri === grant.redirect &&
      s256(code_verifier) === grant.challenge;
    if (!isRightful) throw new Refusal(400, { error: 'invalid_grant' });
    // An empty name counts as missing, too: without a stored name, `mira_holm@…` becomes "Mira
    // Holm".
    const name = accountWithEmail(cloud, grant.email)?.name || nameFrom(grant.email);
    response.json({
      id_token: makeIdentityToken(provider, { email: grant.email, name }),
      access_token: randomUUID(),
      token_type: 'Bearer',
      expires_in: 600,
    });
  });
  return router;
}
