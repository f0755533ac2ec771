import {
  accounts,
  ENV,
  errorReports,
  isRefusal,
  loadString,
  MAGIC_SIGN_IN_API,
  RefusedAnswer,
  safeStore,
  WEB_APP_URL,
} from '@sylva/platform';
import { ScreenName } from '@sylva/navigation';
import { Env } from '@sylva/types';
import { getUrlParameters, SyError, SyErrorCode } from '@sylva/util';
import type { createStore } from 'jotai';
import { send } from '../server/backend';
import { linkOfInvitation } from '../shell/opening-link';
import { handledInviteState, isFollowingLinkState, signInProcessingState } from '../shell/shell-state';

const EMAIL = 'email-for-magic-link';
/** The invitation that the user came with. A browser opens the mailed link in a new page, which does not know it. */
const INVITATION = 'invitation-for-magic-link';
const FAILED = `${WEB_APP_URL}/${ScreenName.signIn}?error=1`;

type Store = ReturnType<typeof createStore>;

export type SignInStatus =
  | { status: 'magicLink' | 'signedIn' }
  /** The address belongs to several companies. */
  | { status: 'chooseCustomer'; customers: { id: string }[] };

interface Answer {
  message?: string;
  customers?: { id: string }[];
  /** Signs a test account in without a mail. */
  token?: string;
}

const REFUSALS: Record<string, string> = {
  'User Disabled': 'user-disabled',
  'User Not Found': 'user-not-found',
};

/** Has a sign-in link mailed to the address. The link works on this device only. */
export async function requestMagicLink(
  email: string,
  customer?: string,
  invite?: string,
): Promise<SignInStatus> {
  const earlier = await safeStore.get(EMAIL);
  await safeStore.set(EMAIL, email);
  await (invite ? safeStore.set(INVITATION, invite) : safeStore.remove(INVITATION));
  const { ok, status, json } = await send(MAGIC_SIGN_IN_API, {
    body: { email, dev: ENV === Env.dev, customer },
  });
  const { message = '', customers = [], token } = json<Answer>();
  const mustChoose = message === 'choose_customer';
  const failure = ok ? undefined : new RefusedAnswer(status, REFUSALS[message] ?? `${status}, ${message}`);
  // No mail was sent to this address. The link mailed to the earlier address still works, and needs that address.
  if ((isRefusal(failure) || mustChoose) && earlier && (await safeStore.get(EMAIL)) === email)
    await safeStore.set(EMAIL, earlier);
  if (failure) throw failure;
  if (token) {
    await accounts.signInWithToken(token);
    return { status: 'signedIn' };
  }
  return mustChoose ? { status: 'chooseCustomer', customers } : { status: 'magicLink' };
}

/** The links that are being followed. */
const running = new Map<string, Promise<string | undefined>>();

/**
 * Signs in with a mailed link and returns the address to open next, if any. That is the sign-in screen if the link does
 * not work any more. Returns any other link unchanged.
 */
export async function signInWithMagicLink(link: string, store: Store): Promise<string | undefined> {
  if (!accounts.isSignInLink(link)) return link;
  // A second tap on the same link waits for the first.
  const known = running.get(link);
  if (known) return known;
  const end = complete(link, store);
  running.set(link, end);
  store.set(isFollowingLinkState, true);
  try {
    return await end;
  } finally {
    running.delete(link);
    store.set(isFollowingLinkState, running.size > 0);
  }
}

async function complete(link: string, { set }: Store): Promise<string | undefined> {
  set(signInProcessingState, true);
  try {
    const email = await safeStore.get(EMAIL);
    if (!email) throw new SyError(SyErrorCode.authNoMagicLinkEmailSaved);
    await accounts.signInWithLink(email, link);
    set(handledInviteState, true);
    const invite = await loadString(INVITATION);
    await Promise.all([EMAIL, INVITATION].map(safeStore.remove)).catch(errorReports.reportError);
    return invite ? linkOfInvitation(invite) : getUrlParameters(link).continueUrl;
  } catch (error) {
    errorReports.reportError(error);
    // Somebody is signed in already, perhaps with this very link.
    if (accounts.currentUser()) {
      set(handledInviteState, true);
      return undefined;
    }
    // Another link is still being tried.
    if (running.size > 1) return undefined;
    set(signInProcessingState, false);
    return FAILED;
  }
}
