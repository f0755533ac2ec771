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

/** Stands for a mailed link among the ways to sign in. */
export const PASSWORD = 'password';

const isCompanys = (provider: string | undefined) => provider?.startsWith('oidc.') ?? false;

/** How the people behind an address sign in: the best way first. */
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

/** Whether the company's identity provider let the user in. Somebody who signs in by mail already stays with that. */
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

/** Accepts the invitation, or joins the team that belongs to the company's sign-on. */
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

/** Signs in at the user's company or has a link mailed, and says what comes next. Fails with a code for the screen. */
export async function signIn(asked: SignIn): Promise<SignInStatus | { status: 'sso' | 'locked' }> {
  const { providers, provider, email, terms, invite } = asked;
  if (!terms) throw new Error('terms-and-conditions');
  if (!isCompanys(provider) && !isValidEmail(email)) throw new Error('invalid-email');

  const id = provider || (await getAuthProvidersByEmail(email))[0];
  if (!id || !isCompanys(id)) return signInByMail(asked);

  const company = providers.find((each) => each.id === id);
  if (!company) throw new Error('provider-not-found');
  if (!(await signInAtCompany(company, email))) return signInByMail(asked);
  return { status: await enterTeam(id, invite) };
}
