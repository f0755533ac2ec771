import { FETCH_AUTH_PROVIDER, PUBLIC_MAIL_SERVICES } from '@sylva/platform';
import { isPrivateEmail, isValidEmail } from '@sylva/util';
import { consumeInvite } from '../groups/invitations';
import { joinTeam } from '../groups/teams';
import { send } from '../server/backend';
import { requestMagicLink, type SignInStatus } from './magic-link';
import { type AuthProvider, signInWithSSO } from './single-sign-on';

interface SignIn {
  /** The ways to sign in that the user can choose from. */
  providers: Omit<AuthProvider, 'icon'>[];
  /** The chosen one: "password" for a mailed link, an id that begins with "oidc.", or none. */
  provider?: string;
  email: string;
  /** Whether the user accepts the terms. */
  terms: boolean;
  /** The invitation that brought the user here. */
  invite?: string;
  /** The company that the user chose, where the address belongs to several. */
  customer?: string;
}

/** The backend's name for signing in with a mailed link. */
export const PASSWORD = 'password';

const isCompanyProvider = (provider: string | undefined) => provider?.startsWith('oidc.') ?? false;

/** The ways to sign in that are open to an e-mail address, the best first. */
export async function getAuthProvidersByEmail(email: string): Promise<string[]> {
  const { ok, status, text, json } = await send(FETCH_AUTH_PROVIDER, {
    body: { suffix: email.split('@')[1] },
  });
  if (!ok) throw new Error(`${status}, ${text}`);
  const { authProviders = [] } = json<{ authProviders?: string[] }>();
  return authProviders.length ? authProviders : [PASSWORD];
}

const messageOf = (error: unknown) => (error instanceof Error ? error.message : undefined);

async function signInByMail({ email, customer, invite }: SignIn): Promise<SignInStatus> {
  if (!isValidEmail(email)) throw new Error('no-sso-invalid-email');
  try {
    return await requestMagicLink(email, customer || undefined, invite);
  } catch (error) {
    const isUnknown = messageOf(error) === 'user-not-found';
    throw isUnknown && isPrivateEmail(email, PUBLIC_MAIL_SERVICES) ? new Error('not-work-email') : error;
  }
}

/** Signs in at the company's identity provider. Returns false if the account exists already, and signs in by mail. */
async function signInAtCompany(provider: Omit<AuthProvider, 'icon'>, email: string): Promise<boolean> {
  try {
    await signInWithSSO(provider, email);
    return true;
  } catch (error) {
    const { code } = error as { code?: string };
    if (error instanceof Error && code !== 'auth/account-exists-with-different-credential') throw error;
    return false;
  }
}

/** Accepts the invitation. If there is none, or its team is locked, only joins the company of the `authProvider`. */
async function enterTeam(authProvider: string, invite: string | undefined): Promise<'sso' | 'locked'> {
  try {
    if (!(await consumeInvite(invite))) await joinTeam({ authProvider });
    return 'sso';
  } catch (error) {
    if (messageOf(error) !== 'Group is locked') throw error;
    await joinTeam({ authProvider });
    return 'locked';
  }
}

/** Signs in at the user's company or has a link mailed, and says which. Errors have a code as their message. */
export async function signIn(asked: SignIn): Promise<SignInStatus | { status: 'sso' | 'locked' }> {
  const { providers, provider, email, terms, invite } = asked;
  if (!terms) throw new Error('terms-and-conditions');
  if (!isCompanyProvider(provider) && !isValidEmail(email)) throw new Error('invalid-email');

  const id = provider || (await getAuthProvidersByEmail(email))[0];
  if (!id || !isCompanyProvider(id)) return signInByMail(asked);

  const company = providers.find((each) => each.id === id);
  if (!company) throw new Error('provider-not-found');
  if (!(await signInAtCompany(company, email))) return signInByMail(asked);
  return { status: await enterTeam(id, invite) };
}
