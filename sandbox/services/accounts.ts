/*
 * Signs people in and guards the services with tokens. `signIn` checks a login and returns the
 * person, from whom `issueTokens` makes the tokens. On later requests `authorize` turns the bearer
 * token into claims, and `signedIn` finds the person again by the `uuid` in them. Attempts, status
 * and used refresh tokens are changed in place in the `World`, so they last from one request to
 * the next.
 */
import type { Account, Person } from '../data/people';
import { GatewayError } from '../graphql';
import type { Request } from '../router';
import { bearer, type Claims, checkToken, issueToken, type TokenUse } from '../tokens';
import type { World } from '../world';

export type Registered = Person & { account: Account };

const attemptsAllowed = 3;
/**
 * 90 days, or 7,776,000 seconds.
 */
const refreshSeconds = 90 * 24 * 60 * 60;

/**
 * For example, `529.982.247-25` becomes `52998224725`.
 */
export const digits = (text: string): string => text.replace(/\D/g, '');

export const isEmail = (text: string): boolean => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** The profile of the person to whom the card was given. */
export const profileOfCard = ({ profiles }: Pick<Person, 'profiles'>, card?: string | null) =>
  profiles.find(({ beneficiary }) => beneficiary.activeCard?.number === card);

/**
 * A type guard, so that `filter` yields `Registered` and `account` can be read without further
 * checks.
 */
const isRegistered = (person: Person): person is Registered => person.account !== undefined;

/** Finds an account by its e-mail address or by its CPF, with or without mask. */
export function findAccount(world: World, login: string): Registered | undefined {
  const email = login.trim().toLowerCase();
  return world.people
    .filter(isRegistered)
    .find(({ cpf, email: current, account: { status, pendingEmail } }) => {
      // The `@` alone decides how a login is read.
      if (!email.includes('@')) return cpf === digits(login);
      // Until the confirmation, the pending address works as well as the current one; afterwards
      // only the current one does.
      const addresses = status === 'UNCONFIRMED' ? [current, pendingEmail] : [current];
      return addresses.some((address) => address?.toLowerCase() === email);
    });
}

/** Checks a password and counts the attempts: the third wrong one blocks. Throws the gateway's error. */
export function signIn(world: World, login: string, password: string): Registered {
  const person = findAccount(world, login);
  if (!person) throw refusedSignIn('Usuário não encontrado');
  const { account } = person;
  // Comes before the password check, so a blocked account stays closed to the right password too.
  if (account.status === 'BLOCKED') throw refusedSignIn('Seu acesso foi bloqueado');

  if (account.password !== password) {
    // The first wrong password gives errorcode 1 and attempt 1, the third gives 2 and 3.
    // Unconfirmed accounts count as well, and blocking replaces their status.
    account.failedAttempts += 1;
    const blocked = account.failedAttempts >= attemptsAllowed;
    if (blocked) account.status = 'BLOCKED';
    throw refusedSignIn('Usuário ou senha inválida', {
      errorcode: blocked ? '2' : '1',
      attempt: String(account.failedAttempts),
    });
  }
  // Reached only with the right password, so the address isn't told to others. The counter is not
  // reset here.
  if (account.status === 'UNCONFIRMED') {
    throw refusedSignIn(`UNCONFIRMED#${account.pendingEmail ?? person.email}`);
  }
  account.failedAttempts = 0;
  return person;
}

/** Creates a session token, and a refresh token that can renew it once. */
export const issueTokens = ({ account, ...person }: Registered) => ({
  access_token: sessionToken({ account, ...person }),
  refresh_token: issueToken('refresh', { uuid: account.uuid }, refreshSeconds),
});

/**
 * `account.claims` is spread last, so it can replace any standard claim.
 */
export function sessionToken({ account, ...person }: Registered): string {
  const claims: Claims = {
    sub: String(account.id),
    uuid: account.uuid,
    email: person.email,
    name: person.name,
    profiles: ['beneficiary'],
    mobile_number: person.phone,
    identity: person.cpf,
    facematch: account.facematch,
    ...account.claims,
  };
  // A claim set to null is left out, which lets `account.claims` remove a standard one.
  const kept = Object.entries(claims).filter(([, value]) => value !== null);
  return issueToken('session', Object.fromEntries(kept), account.sessionSeconds);
}

/** Renews a session. The refresh token can't be used again after that. */
export function renewTokens(world: World, refreshToken: string | null | undefined) {
  // A failed check leaves no `uuid` to search for, so bad tokens end in the same refusal as used
  // ones.
  const check = checkToken('refresh', refreshToken ?? undefined);
  const claims = 'claims' in check ? check.claims : {};
  const person = accountOf(world, claims);
  if (person?.account.status !== 'ACTIVE' || world.usedTokens.has(String(claims.jti))) {
    throw refusedSignIn('The refresh token is invalid or has expired');
  }
  // Marked only after all checks have passed, so a refused renewal doesn't use up the token.
  world.usedTokens.add(String(claims.jti));
  return issueTokens(person);
}

/** The claims of the request's bearer token. Answers 401 unless the token is for one of these uses. */
export function authorize({ headers }: Request, ...uses: TokenUse[]): Claims {
  const token = bearer(headers.authorization);
  const checks = uses.map((use) => checkToken(use, token));
  for (const check of checks) if ('claims' in check) return check.claims;
  // Expiry for one use outweighs other problems: an expired session checked as session and service
  // reports `jwt expired`.
  const expired = checks.some((check) => 'problem' in check && check.problem === 'expired');
  const message = expired
    ? 'jwt expired'
    : token
      ? 'invalid token'
      : 'No authorization token was found';
  throw new GatewayError(message, { statusCode: 401 }, 401);
}

/** The person to whom the session belongs. */
export function signedIn(world: World, claims: Claims): Registered {
  const person = accountOf(world, claims);
  // A token can be valid although this `World` has no account for it.
  if (!person) throw new GatewayError('invalid token', { statusCode: 401 }, 401);
  return person;
}

export const accountOf = (world: World, { uuid }: Claims): Registered | undefined =>
  world.people.filter(isRegistered).find(({ account }) => account.uuid === uuid);

/**
 * Nests the reason as if another service had answered 401; errorcode and attempt are there only
 * for a wrong password.
 */
const refusedSignIn = (
  text: string,
  headers: { errorcode?: string; attempt?: string } = {},
): GatewayError =>
  new GatewayError('Request failed with status code 401', {
    extensions: { response: { status: 401, headers, body: { 'user error': text } } },
  });
