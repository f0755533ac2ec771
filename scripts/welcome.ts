import { GUESTS } from '../local-cloud/sample/guests';

/** Says where to look and whom to sign in as. */
export function welcome(appUrl: string, cloudUrl: string) {
  const widest = Math.max(...GUESTS.map(({ email }) => email.length));
  console.log(`
  sylva is ready.

    The app          ${appUrl}
    Mails it sends   ${cloudUrl}/mail

  Sign in with one of these addresses, then open the link in the mail:

${GUESTS.map(({ email, who }) => `    ${email.padEnd(widest)}   ${who}`).join('\n')}
`);
}
