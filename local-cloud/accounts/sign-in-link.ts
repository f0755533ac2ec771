/*
 * Keeps a fresh random code with its address and company in the cloud's state, then mails a link
 * that carries the code back to the app.
 */
import { randomBytes } from 'node:crypto';
import type { Cloud } from '../cloud';
import { deliver } from '../mail/deliver';
import { accountWithEmail } from './accounts';

/** Mails a link that works once. It signs the user in at the company `customer`. */
export function sendSignInLink(cloud: Cloud, email: string, customer?: string): void {
  const oobCode = randomBytes(24).toString('base64url');
  // The link names neither address nor company, so this entry is what ties the code to both.
  cloud.state.signInCodes[oobCode] = { email, customer };
  const query = new URLSearchParams({ apiKey: 'local', mode: 'signIn', oobCode, continueUrl: cloud.appUrl });
  const name = accountWithEmail(cloud, email)?.name;
  deliver(cloud, {
    to: email,
    subject: 'Your sign-in link for sylva',
    text: [
      name ? `Hi ${name},` : 'Hi there,',
      'Good to see you. Tap the button to sign in to sylva. The link works once.',
      'You did not ask for it? Then you can ignore this mail.',
    ].join('\n\n'),
    link: `${cloud.appUrl}/auth/action?${query}`,
  });
}
