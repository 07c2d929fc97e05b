import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import { isRecord } from './router';

/** What a token may be used for. A token for one use is refused for all others. */
export type TokenUse =
  | 'session'
  | 'refresh'
  | 'service'
  | 'push'
  | 'authorization'
  | 'recovery'
  | 'card'
  | 'refund'
  | 'pharmacy'
  | 'shop';

export type Claims = Record<string, unknown>;

/** Creates a JSON Web Token with these claims that is valid for the given seconds. */
export function issueToken(use: TokenUse, claims: Claims, seconds: number): string {
  const now = Math.floor(Date.now() / 1000);
  const payload = { jti: randomUUID(), use, iat: now, exp: now + seconds, ...claims };
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${text}.${sign(text)}`;
}

type TokenCheck = { claims: Claims } | { problem: 'missing' | 'invalid' | 'expired' };

/** Checks a token for the given use. Gives its claims, or what is wrong with it. */
export function checkToken(use: TokenUse, text: string | undefined): TokenCheck {
  if (!text) return { problem: 'missing' };
  const claims = signedClaims(text);
  if (claims?.use !== use) return { problem: 'invalid' };
  if (typeof claims.exp === 'number' && claims.exp * 1000 <= Date.now()) {
    return { problem: 'expired' };
  }
  return { claims };
}

/** The use of a token from a sandbox, even if it has expired. */
export function tokenUse(text: string): string | undefined {
  const use = signedClaims(text)?.use;
  return typeof use === 'string' ? use : undefined;
}

/** The token of an `Authorization: Bearer …` header. */
export const bearer = (header: string | undefined): string | undefined =>
  /^Bearer (.+)$/.exec(header ?? '')?.[1];

const encode = (value: unknown): string => Buffer.from(JSON.stringify(value)).toString('base64url');

const sign = (text: string): string =>
  createHmac('sha256', 'sandbox').update(text).digest('base64url');

function signedClaims(token: string): Claims | undefined {
  const [header = '', payload = '', signature = ''] = token.split('.');
  const expected = Buffer.from(sign(`${header}.${payload}`));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const claims: unknown = JSON.parse(Buffer.from(payload, 'base64url').toString('utf8'));
  return isRecord(claims) ? claims : undefined;
}
