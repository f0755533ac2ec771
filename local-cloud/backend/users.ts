/*
 * Covers a user's life in the app: sign-in, first documents, display name, welcome mail and
 * removal. Sign-in works from an address and the chosen company, and ends in a mailed link or, for
 * test accounts, a token. The name and the membership are kept in several documents, so renaming
 * and removal have to reach all of these.
 */
import { accountWithEmail } from '../accounts/accounts';
import { sendSignInLink } from '../accounts/sign-in-link';
import { customToken } from '../accounts/tokens';
import { type Account, type Cloud, Refusal } from '../cloud';
import { idOf } from '../documents/path';
import { deliver } from '../mail/deliver';
import { companyOf, groupsOf, join, leave, userWith } from './groups';

type Body = Record<string, unknown>;

/** Writes the documents that every user needs, if they are missing, and adds the user to the company. */
export function welcomeAccount(cloud: Cloud, { uid, name }: Account, customer?: string) {
  // Both documents are checked separately and existing ones are left alone, so this can run on
  // every request without resetting a name or a balance.
  if (!cloud.documents.get(`publicProfiles/${uid}`))
    cloud.documents.set(`publicProfiles/${uid}`, { displayName: name || undefined });
  if (!userWith(cloud, uid)) cloud.documents.set(`users/${uid}`, { id: uid });
  const company = companyOf(cloud, customer);
  if (company) join(cloud, uid, company);
}

/** Mails a sign-in link. Users of several companies must choose one first. Test accounts get a token at once. */
export function magicSignIn(cloud: Cloud, { email, customer }: Body) {
  const account = accountWithEmail(cloud, String(email));
  if (!account) throw new Refusal(400, 'User Not Found');
  if (account.disabled) throw new Refusal(400, 'User Disabled');
  const { customers } = account;
  if (customer && !customers.includes(String(customer))) throw new Refusal(400, 'Unknown customer');
  // A named company wins. Otherwise a single company is taken by itself, several leave `chosen`
  // undefined, and so does none.
  const chosen = customer ? String(customer) : customers.length > 1 ? undefined : customers[0];
  // Only users with several companies get here. Those without a company go on and sign in with
  // `chosen` undefined.
  if (!chosen && customers.length)
    return { message: 'choose_customer', customers: customers.map((id) => ({ id })) };

  if (!account.isTest) {
    sendSignInLink(cloud, account.email, chosen);
    return {};
  }
  welcomeAccount(cloud, account, chosen);
  return { token: customToken(cloud, account.uid) };
}

/** The identity provider of the company whose mail addresses end in `suffix`. */
export function fetchAuthProvider(cloud: Cloud, { suffix }: Body) {
  // The suffix "birch.com" gives "oidc.birch", the form that `joinGroupOrTeam` takes apart again.
  // An unknown provider gives an empty answer, not an error.
  const id = `oidc.${String(suffix).split('.')[0]}`;
  return cloud.state.providers.some((provider) => provider.id === id) ? { authProviders: [id] } : {};
}

export function updateDisplayName(cloud: Cloud, account: Account, { name }: Body) {
  if (typeof name !== 'string' || !name.trim()) throw new Refusal(400, 'A name, please');
  account.name = name;
  const { uid } = account;
  // Each group may hold its own copy of the profile. Copies that do not exist are skipped, so
  // renaming creates none.
  for (const path of [
    `publicProfiles/${uid}`,
    ...groupsOf(cloud, uid).map((group) => `${group.path}/publicProfiles/${uid}`),
  ])
    if (cloud.documents.get(path)) cloud.documents.update(path, { displayName: name });
}

/** Removes the account and everything that is kept about the user. */
export function deleteUser(cloud: Cloud, { uid, email }: Account) {
  // Leaving comes before the search below, so that documents which it may write about the user are
  // found as well.
  for (const { id } of groupsOf(cloud, uid)) leave(cloud, uid, id);
  // These documents carry the user in a field: as owner, as sender of an invitation or as the
  // invited address.
  const theirs = [
    ...['seedlings', 'reviews', 'notifications', 'groupEvents', 'transportation'].flatMap((collection) =>
      cloud.documents.find(collection, ['uid', '==', uid]),
    ),
    ...cloud.documents.find('groupInvites', ['referrer', '==', uid]),
    ...cloud.documents.find('groupInvites', ['email', '==', email.toLowerCase()]),
  ].map(({ path }) => path);
  // These carry the user's id as the last part of their path, such as `users/` or the profile
  // copies within groups. The paths are gathered before anything is removed.
  const named = Object.keys(cloud.state.documents).filter((path) => idOf(path) === uid);
  for (const path of [...theirs, ...named]) cloud.documents.remove(path);

  const { state } = cloud;
  delete state.pictures[`images/users/${uid}/profilePicture.jpg`];
  state.payments = Object.fromEntries(
    Object.entries(state.payments).filter(([, payment]) => payment.uid !== uid),
  );
  state.accounts = state.accounts.filter((account) => account.uid !== uid);
  // Pictures, payments and accounts were changed directly in the state and not through
  // `documents`, so the change is reported here, as it is after a new payment.
  cloud.changed();
}

/**
 * Nothing records that the mail was sent, so each request sends another.
 */
export const sendWelcomeEmail = (cloud: Cloud, { email }: Account) =>
  deliver(cloud, {
    to: email,
    subject: 'Welcome to sylva',
    text: 'Hi there,\n\nGood to have you with us. Your first seedlings are waiting.',
    link: cloud.appUrl,
  });
