import { createHash, generateKeyPairSync, type KeyPairKeyObjectResult, sign, verify } from 'node:crypto';
import type { SignInProvider } from '../cloud';

/** What a company says about one of its people. */
export interface Person {
  email: string;
  name: string;
}

const LIFETIME_SECONDS = 600;
const KEY_ID = 'sylva-local';

let pair: KeyPairKeyObjectResult | undefined;
const keys = () => (pair ??= generateKeyPairSync('rsa', { modulusLength: 2048 }));

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const seconds = () => Math.floor(Date.now() / 1000);

/** The keys with which anybody can check this provider's tokens. */
export const publicKeys = () => ({
  keys: [{ ...keys().publicKey.export({ format: 'jwk' }), kid: KEY_ID, use: 'sig', alg: 'RS256' }],
});

export function makeIdentityToken({ issuer, clientId }: SignInProvider, { email, name }: Person): string {
  const claims = {
    iss: issuer,
    aud: clientId,
    sub: createHash('sha256').update(email.toLowerCase()).digest('hex').slice(0, 24),
    email,
    email_verified: true,
    name,
    iat: seconds(),
    exp: seconds() + LIFETIME_SECONDS,
  };
  const text = `${encode({ alg: 'RS256', typ: 'JWT', kid: KEY_ID })}.${encode(claims)}`;
  return `${text}.${sign('sha256', Buffer.from(text), keys().privateKey).toString('base64url')}`;
}

/** The person that `token` stands for, if this provider made it for this app and it is still good. */
export function readIdentityToken(provider: SignInProvider, token: string): Person | undefined {
  const [header = '', payload = '', signature = ''] = token.split('.');
  const isOurs = verify(
    'sha256',
    Buffer.from(`${header}.${payload}`),
    keys().publicKey,
    Buffer.from(signature, 'base64url'),
  );
  if (!isOurs) return undefined;
  const claims = JSON.parse(Buffer.from(payload, 'base64url').toString());
  const isForUs =
    claims.iss === provider.issuer && claims.aud === provider.clientId && claims.exp > seconds();
  return isForUs ? claims : undefined;
}
