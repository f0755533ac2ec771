import { maybeCompleteAuthSession } from 'expo-web-browser';
import { fetchPart } from './parts';
import { openSignOnWindow } from './sign-on-window';

// In a browser the provider's page has a window of its own. It ends at an address of the app, which closes it here.
try {
  maybeCompleteAuthSession();
} catch {
  // The browser keeps nothing for the page, so this is no such window.
}

export interface SignOn {
  issuer: string;
  clientId: string;
  /** Where a phone returns to the app. */
  redirect: string;
  /** The e-mail address that the user has typed, if any. */
  loginHint?: string;
}

/**
 * Lets the user sign in at a company's identity provider and gives the identity token from there. Fails when the
 * user goes back. To be called right after a press.
 */
export async function signOn(asked: SignOn): Promise<string> {
  const page = openSignOnWindow();
  try {
    const provider = await fetchPart(() => import('./identity-provider'));
    return await provider.signOn(asked, page.name);
  } finally {
    page.close();
  }
}
