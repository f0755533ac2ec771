import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Request } from 'express';
import { type Account, type Cloud, Refusal } from '../cloud';

const LIFETIME_SECONDS = 3600;

/** What a token is for. A token is refused for any other use. */
type Use = 'identity' | 'refresh' | 'custom';

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');

const sign = (cloud: Cloud, text: string) =>
  createHmac('sha256', cloud.state.secret).update(text).digest('base64url');

export function makeToken(cloud: Cloud, use: Use, uid: string, claims: object = {}): string {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({ ...claims, use, sub: uid })}`;
  return `${text}.${sign(cloud, text)}`;
}

/** The account that a token belongs to, or undefined if the token is not valid. */
export function accountOf(cloud: Cloud, use: Use, token = ''): Account | undefined {
  const end = Math.max(token.lastIndexOf('.'), 0);
  const signature = Buffer.from(token.slice(end + 1));
  const expected = Buffer.from(sign(cloud, token.slice(0, end)));
  if (signature.length !== expected.length || !timingSafeEqual(signature, expected)) return undefined;
  const claims = JSON.parse(Buffer.from(token.split('.')[1] ?? '', 'base64url').toString());
  if (claims.use !== use || claims.exp * 1000 < Date.now()) return undefined;
  return cloud.state.accounts.find((account) => account.uid === claims.sub && !account.disabled);
}

/**
 * The token with which the app proves who its user is. It expires by the machine's clock, not by
 * the cloud's, so that setting the cloud's clock signs nobody out.
 */
export function identityToken(cloud: Cloud, account: Account, method: string): string {
  const now = Math.floor(Date.now() / 1000);
  return makeToken(cloud, 'identity', account.uid, {
    iss: 'https://securetoken.google.com/sylva',
    aud: 'sylva',
    user_id: account.uid,
    email: account.email,
    email_verified: true,
    name: account.name || undefined,
    auth_time: now,
    iat: now,
    exp: now + LIFETIME_SECONDS,
    firebase: { sign_in_provider: method, identities: { email: [account.email] } },
  });
}

/** Signs its bearer in as `uid`; the backend gives it to test accounts. */
export const customToken = (cloud: Cloud, uid: string) =>
  makeToken(cloud, 'custom', uid, { exp: Math.floor(Date.now() / 1000) + LIFETIME_SECONDS });

/** The account that sends a request. Its `Authorization` header is the identity token alone, without "Bearer". */
export function sender(cloud: Cloud, request: Request): Account {
  const account = accountOf(cloud, 'identity', request.get('authorization'));
  if (!account) throw new Refusal(401, 'Unauthorized');
  return account;
}
