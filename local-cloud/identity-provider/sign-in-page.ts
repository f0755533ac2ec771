/*
 * Builds the sign-in page as one HTML string from a provider, its accounts and a suggested
 * address. None of the forms has an action, so a browser posts each back to the address the page
 * came from. The typed address and the account buttons both arrive as the field `email`; the
 * cancel form sends no field, which is how a handler can tell it apart.
 */
import type { Account, SignInProvider } from '../cloud';
import { html, page } from '../website/page';

const STYLE = `
  body { display: grid; place-items: center; padding: 24px 16px; background: linear-gradient(160deg, #e8f0f6, #eef4ea) fixed; }
  main { width: 100%; max-width: 420px; padding: 32px 24px 16px; border-radius: 24px; background: #fff; box-shadow: 0 16px 48px #1c3d5a1f; }
  .logo { display: grid; place-items: center; width: 64px; height: 64px; margin-bottom: 20px; border-radius: 18px; overflow: hidden;
    background: #1c4f73; color: #fff; font: 700 28px Nunito, sans-serif; }
  .logo img { width: 100%; height: 100%; object-fit: cover; }
  h1 { font-size: 25px; color: #22323c; }
  h2 { margin: 28px 0 4px; font-size: 15px; color: var(--soft); }
  label { display: block; margin: 20px 0 6px; font-weight: 700; }
  input { width: 100%; margin-bottom: 16px; padding: 13px 16px; border: 1.5px solid #b9c5cc; border-radius: 14px; color: inherit; font: inherit; }
  .button { background: #1c4f73; }
  .button.quiet { margin-top: 8px; color: #1c4f73; }
  ul { max-height: 264px; margin: 0 -12px; padding: 0; overflow-y: auto; list-style: none; }
  .person { display: grid; grid-template-columns: 44px 1fr; column-gap: 12px; align-items: center; width: 100%; padding: 10px 12px; border: 0;
    border-radius: 14px; background: none; color: inherit; font: inherit; line-height: 1.3; text-align: left; cursor: pointer; }
  .person:hover { background: #eff4f7; }
  .person b { grid-row: span 2; display: grid; place-items: center; height: 44px; border-radius: 50%; background: #d9e8dd; color: #23594a; }
  .person small { color: var(--soft); font-size: 14px; overflow: hidden; text-overflow: ellipsis; }
`;

/**
 * "Anna Maria Oak" gives "AMO" and is cut to "AM". An address has no spaces, so it yields a single
 * letter. Doubled spaces add nothing, because `charAt(0)` of an empty word is empty.
 */
const initials = (name: string) =>
  name
    .split(' ')
    .map((word) => word.charAt(0))
    .join('')
    .slice(0, 2);

/**
 * A browser sends the name and value of the button that was pressed, so one click submits that
 * account's address without an input. An account without a name shows its address in both lines.
 */
const person = ({ name, email }: Account) => html`
  <li>
    <button class="person" name="email" value="${email}">
      <b aria-hidden="true">${initials(name || email)}</b>
      <span>${name || email}</span>
      <small>${email}</small>
    </button>
  </li>
`;

/** Where a company's people say who they are. It asks for no password: everybody here is made up. */
export function signInPage({ name, icon }: SignInProvider, people: Account[], hint: string): string {
  // An empty `icon` counts as none, and the first letter of the name takes its place.
  const logo = icon ? html`<img src="${icon}" alt="" />` : name.charAt(0);
  // These buttons need a form of their own: inside the form with the `required` input, the browser
  // would refuse to submit them while that input is empty. Cancel is separate for the same reason.
  const colleagues = html`
    <form method="post">
      <h2>Or continue as</h2>
      <ul>
        ${people.map(person)}
      </ul>
    </form>
  `;
  const body = html`
    <main>
      <div class="logo">${logo}</div>
      <h1>Sign in with ${name}</h1>
      <p>You are on your way to sylva.</p>
      <form method="post">
        <label for="email">Work e-mail</label>
        <input id="email" name="email" type="email" required autocomplete="off" value="${hint}" />
        <button class="button">Continue</button>
      </form>
      ${people.length ? colleagues : undefined}
      <form method="post"><button class="button quiet">Cancel</button></form>
    </main>
  `;
  return page(`Sign in with ${name}`, STYLE, body);
}
