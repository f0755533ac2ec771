import { AuthRequest, exchangeCodeAsync, fetchDiscoveryAsync, TokenError } from 'expo-auth-session';
import { Platform } from 'react-native';
import { networkFailure } from './network-failure';
import { fromOutside } from './outside-answers';
import { WEB_APP_URL } from './settings';
import type { SignOn } from './sign-on';
import { withinTime } from './within-time';

const TIME_LIMIT = 20_000;

/**
 * The library's error for a lost connection differs on each platform. This gives all of them the same one, also when the
 * provider never answers.
 */
const answerOf = <T>(request: Promise<T>) =>
  withinTime(TIME_LIMIT, request).catch((error) => {
    throw error instanceof TokenError ? error : networkFailure();
  });

/** In a browser the provider's page opens in the window called `windowName`. */
export async function signOn(
  { issuer, clientId, redirect, loginHint }: SignOn,
  windowName?: string,
): Promise<string> {
  const provider = await answerOf(fetchDiscoveryAsync(issuer.replace(/\/$/, '')));
  const redirectUri = Platform.OS === 'web' ? `${WEB_APP_URL}/auth/callback` : redirect;
  const request = new AuthRequest({
    clientId,
    redirectUri,
    scopes: ['openid', 'profile', 'email'],
    extraParams: loginHint ? { login_hint: loginHint } : undefined,
  });
  const result = await fromOutside(request.promptAsync(provider, { windowName }));
  if (result.type === 'error' && result.error) throw result.error;
  if (result.type !== 'success') throw new Error(`Single sign-on ended with "${result.type}"`);

  const { code = '' } = result.params;
  const { codeVerifier = '' } = request;
  const { idToken } = await answerOf(
    exchangeCodeAsync(
      { clientId, redirectUri, code, extraParams: { code_verifier: codeVerifier } },
      provider,
    ),
  );
  if (!idToken) throw new Error('The identity provider gave no identity token');
  return idToken;
}
