import { maybeCompleteAuthSession } from 'expo-web-browser';
import { fetchPart } from './parts';

// In a browser the provider's page has a window of its own. It ends at an address of the app, which closes it here.
maybeCompleteAuthSession();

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
 * user goes back.
 */
export async function signOn(asked: SignOn): Promise<string> {
  const provider = await fetchPart(() => import('./identity-provider'));
  return provider.signOn(asked);
}
