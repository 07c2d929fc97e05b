import { cpfFormat } from '@/services/brazil';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { getClient } from '@/services/graphql';
import { storeToken } from '@/services/identity-provider';
import { readStoredProfile } from '@/services/profile';
import { setItem } from '@/services/storage';
import { MUTATION_CREATE_TOKEN } from './documents';
import { signInFailureOf } from './signInFailure';

const PASSWORD_NOT_CHECKED = 'Ooops, não foi possivel validar a senha.';

const BLOCKED = 'Sua conta está bloqueada temporariamente.';
const BLOCKING_ATTEMPT = 3;

export type PasswordCheck =
  | { outcome: 'right' }
  /** `message` is the server's text. `attempt` is the number of wrong passwords: the third blocks. */
  | { outcome: 'wrong'; message: string; attempt: number }
  | { outcome: 'blocked'; message: string }
  /** The password wasn't checked. `message` says that there is no connection, or no answer. */
  | { outcome: 'unknown'; message: string };

type CheckOptions = {
  /** The message if there is a connection, but the password can't be checked. */
  noAnswer?: string;
  /** Whether the new session in the answer replaces the open session. */
  renewsSession?: boolean;
};

/**
 * Checks the signed-in person's password again, before something that needs more than an open session.
 * Doesn't count as a sign-in. Never fails.
 */
export async function checkPassword(
  password: string,
  { noAnswer = PASSWORD_NOT_CHECKED, renewsSession = false }: CheckOptions = {},
): Promise<PasswordCheck> {
  try {
    // The stored e-mail address may be old: it stays as it was at the sign-in after a change. The CPF has
    // its mask, as the sign-in sends it.
    const { identity, email } = await readStoredProfile();
    const username = cpfFormat(identity) || email;
    if (!username) return { outcome: 'unknown', message: noAnswer };
    const { data } = await getClient().mutate({
      mutation: MUTATION_CREATE_TOKEN,
      variables: { input: { username, password } },
    });
    const { access_token, refresh_token } = data?.SSO_OAUTH_createToken ?? {};
    if (!access_token) return { outcome: 'unknown', message: noAnswer };
    if (renewsSession) await keepRenewed(access_token, refresh_token);
    return { outcome: 'right' };
  } catch (failure) {
    return refusalOf(failure, noAnswer);
  }
}

function refusalOf(failure: unknown, noAnswer: string): PasswordCheck {
  const { isUnjudged, loginErrorCode, error } = signInFailureOf(failure);
  const attempt = Number(loginErrorCode?.attempt) || 1;
  if (attempt >= BLOCKING_ATTEMPT) return { outcome: 'blocked', message: BLOCKED };
  if (!isUnjudged) return { outcome: 'wrong', message: error || noAnswer, attempt };
  const message = error === CONNECTION_ERROR ? CONNECTION_ERROR : noAnswer;
  return { outcome: 'unknown', message };
}

/** Stores the new session. If this fails, the open session stays. */
async function keepRenewed(token: string, refreshToken: string | null | undefined) {
  try {
    await storeToken(token);
    if (refreshToken) await setItem('refreshToken', refreshToken);
  } catch {
    // The password is right even if the new session can't be stored.
  }
}
