import { maybeCompleteAuthSession } from 'expo-web-browser';
import { fetchPart } from './parts';
import { openSignOnWindow } from './sign-on-window';

// In a browser the provider's page has its own window. At the end that window loads the app, and this call closes it.
try {
  maybeCompleteAuthSession();
} catch {
  // The browser allows no storage. Then this cannot be the provider's window.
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
 * Lets the user sign in at a company's identity provider and returns the identity token. Fails when the user goes back.
 * Must be called right after a press.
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
