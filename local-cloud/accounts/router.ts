import { Router } from 'express';
import { welcomeAccount } from '../backend/users';
import { type Account, type Cloud, Refusal } from '../cloud';
import { readIdentityToken } from '../identity-provider/identity-token';
import { accountWithEmail, createAccount } from './accounts';
import { sendSignInLink } from './sign-in-link';
import { accountOf, identityToken, makeToken } from './tokens';

type Body = Record<string, string | undefined>;

/** The app's library turns `message` into its own error code: "INVALID_EMAIL" becomes "auth/invalid-email". */
const refusal = (message: string) => new Refusal(400, { error: { code: 400, message } });

/** An account in the library's format, which calls the sign-in by a mailed link "password". */
const userRecord = (cloud: Cloud, { uid, email, name, created, methods }: Account) => ({
  localId: uid,
  email,
  emailVerified: true,
  displayName: name,
  createdAt: String(Date.parse(created)),
  lastLoginAt: String(cloud.now().getTime()),
  providerUserInfo: methods.map((method) => ({
    providerId: method === 'emailLink' ? 'password' : method,
    rawId: email,
    email,
    displayName: name,
  })),
});

function signedIn(cloud: Cloud, account: Account, method: string) {
  if (account.disabled) throw refusal('USER_DISABLED');
  return {
    localId: account.uid,
    email: account.email,
    idToken: identityToken(cloud, account, method),
    refreshToken: makeToken(cloud, 'refresh', account.uid),
    expiresIn: '3600',
  };
}

/** Signs in, and adds `method` to the account's sign-in methods. */
function signInWith(cloud: Cloud, method: string, account: Account) {
  const session = signedIn(cloud, account, method);
  const isNewUser = !account.methods.length;
  if (!account.methods.includes(method)) account.methods.push(method);
  cloud.changed();
  return { ...session, isNewUser };
}

/** The account that a token belongs to. If there is none, this error makes the library sign its user out. */
function holder(cloud: Cloud, use: 'identity' | 'refresh', token?: string): Account {
  const account = accountOf(cloud, use, token);
  if (!account) throw refusal('TOKEN_EXPIRED');
  return account;
}

function signInWithEmailLink(cloud: Cloud, { email = '', oobCode = '' }: Body) {
  const mailed = cloud.state.signInCodes[oobCode];
  if (!mailed) throw refusal('INVALID_OOB_CODE');
  if (mailed.email.toLowerCase() !== email.toLowerCase()) throw refusal('INVALID_EMAIL');
  const account = accountWithEmail(cloud, email) ?? createAccount(cloud, { email });
  const session = signInWith(cloud, 'emailLink', account);
  welcomeAccount(cloud, account, mailed.customer);
  delete cloud.state.signInCodes[oobCode];
  return session;
}

function signInWithCustomToken(cloud: Cloud, { token }: Body) {
  const account = accountOf(cloud, 'custom', token);
  if (!account) throw refusal('INVALID_CUSTOM_TOKEN');
  return signedIn(cloud, account, 'custom');
}

function signInWithIdentityProvider(cloud: Cloud, { postBody }: Body) {
  const credential = new URLSearchParams(postBody);
  const providerId = credential.get('providerId') ?? '';
  const provider = cloud.state.providers.find(({ id }) => id === providerId);
  if (!provider) throw refusal('OPERATION_NOT_ALLOWED');
  const person = readIdentityToken(provider, credential.get('id_token') ?? '');
  if (!person) throw refusal('INVALID_IDP_RESPONSE');

  const { email, name } = person;
  const known = accountWithEmail(cloud, email);
  if (known?.methods.length && !known.methods.includes(providerId))
    return { needConfirmation: true, email, providerId, verifiedProvider: known.methods };
  const account = known ?? createAccount(cloud, { email, name });
  const session = signInWith(cloud, providerId, account);
  welcomeAccount(cloud, account);
  return { ...session, providerId };
}

/** Nobody has a password here, so every one is wrong. */
function signInWithPassword(cloud: Cloud, { email }: Body): never {
  throw refusal(accountWithEmail(cloud, email) ? 'INVALID_PASSWORD' : 'EMAIL_NOT_FOUND');
}

/** The library asks for this to make an anonymous account or one with a password. There are no such accounts. */
function signUp(): never {
  throw refusal('ADMIN_ONLY_OPERATION');
}

/** Nobody has a password here. A request for a new one gets a sign-in link instead. */
function resetPassword(cloud: Cloud, { email = '' }: Body) {
  if (!accountWithEmail(cloud, email)) throw refusal('EMAIL_NOT_FOUND');
  sendSignInLink(cloud, email);
  return { email };
}

function updateProfile(cloud: Cloud, { idToken, displayName }: Body) {
  const account = holder(cloud, 'identity', idToken);
  if (displayName !== undefined) account.name = displayName;
  cloud.changed();
  return userRecord(cloud, account);
}

const OPERATIONS: Record<string, (cloud: Cloud, body: Body) => object> = {
  signInWithEmailLink,
  signInWithCustomToken,
  signInWithIdp: signInWithIdentityProvider,
  signInWithPassword,
  signUp,
  sendOobCode: resetPassword,
  lookup: (cloud, { idToken }) => ({ users: [userRecord(cloud, holder(cloud, 'identity', idToken))] }),
  update: updateProfile,
};

/** The account service, as the official library speaks to it. */
export function accounts(cloud: Cloud): Router {
  const router = Router();

  for (const [name, operation] of Object.entries(OPERATIONS))
    router.post(`/identitytoolkit.googleapis.com/v1/accounts\\:${name}`, async (request, response) => {
      cloud.log({ method: request.method, path: request.path });
      await cloud.mayFail(request.path);
      response.json(operation(cloud, request.body));
    });

  router.post('/securetoken.googleapis.com/v1/token', async (request, response) => {
    await cloud.mayFail(request.path);
    const refreshToken = request.body.refresh_token;
    const account = holder(cloud, 'refresh', refreshToken);
    const idToken = identityToken(cloud, account, account.methods.at(-1) ?? 'custom');
    response.json({
      access_token: idToken,
      id_token: idToken,
      refresh_token: refreshToken,
      expires_in: '3600',
      token_type: 'Bearer',
      user_id: account.uid,
    });
  });
  return router;
}
