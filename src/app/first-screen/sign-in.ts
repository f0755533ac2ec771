import { accounts, ENV, MAGIC_SIGN_IN_API, request, smallStrings } from '@sylva/platform';

const EMAIL = 'email-for-magic-link';

/** Has a sign-in link sent to the address. */
export async function askForLink(email: string): Promise<void> {
  await smallStrings.set(EMAIL, email);
  const { ok, json } = await request(MAGIC_SIGN_IN_API, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: { email, dev: ENV === 'dev', customer: undefined },
  });
  if (!ok) throw new Error(json<{ message: string }>().message);
}

/** Signs in with a mailed link and gives the address to go on to; other links come back as they are. */
export async function followLink(link: string): Promise<string | undefined> {
  if (!accounts.isSignInLink(link)) return link;
  const email = await smallStrings.get(EMAIL);
  if (!email) throw new Error('This device did not ask for a link');
  await accounts.signInWithLink(email, link);
  await smallStrings.remove(EMAIL);
  return undefined;
}
