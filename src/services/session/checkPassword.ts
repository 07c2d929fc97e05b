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
  /** `message` is the server's text, and `attempt` the one that it counts: the third blocks. */
  | { outcome: 'wrong'; message: string; attempt: number }
  | { outcome: 'blocked'; message: string }
  /** Nobody has judged the password: `message` says that there is no connection, or no answer. */
  | { outcome: 'unknown'; message: string };

type CheckOptions = {
  /** The message when nobody has judged the password. */
  noAnswer?: string;
  /** The new session that comes with the answer takes the place of the open one. */
  renewsSession?: boolean;
};

/**
 * Asks for the signed-in person's password again, for what needs more than an open session. It is no
 * sign-in. Never fails.
 */
export async function checkPassword(
  password: string,
  { noAnswer = PASSWORD_NOT_CHECKED, renewsSession = false }: CheckOptions = {},
): Promise<PasswordCheck> {
  try {
    const { email: username } = await readStoredProfile();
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

/** The session that was there still serves where the new one can't be kept. */
async function keepRenewed(token: string, refreshToken: string | null | undefined) {
  try {
    await storeToken(token);
    if (refreshToken) await setItem('refreshToken', refreshToken);
  } catch {
    // The password is right all the same.
  }
}
