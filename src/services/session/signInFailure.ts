import { failureText } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';

/** How a password was refused. The texts are empty if the gateway hasn't sent them. */
export type LoginErrorCode = { errorCode: string; attempt: string };

/** What changes after a failed sign-in. Undefined values stay as they were. */
type SignInFailure = {
  loginErrorCode?: LoginErrorCode;
  error?: string;
  unconfirmedUser?: { email: string };
  /** Whether a snackbar also shows the error, unless the caller doesn't want it. */
  isShown?: true;
  /** A line for the log of the crash reports. */
  log?: string;
  /** Set if a service or the connection has failed, so that the password wasn't checked. */
  isUnjudged?: true;
};

const BLOCKED = { errorCode: '3', attempt: '3' };

export const SIGN_IN_FALLBACK =
  'Não foi possível realizar o login. Verifique seus dados e tente novamente.';

/** Parts of the gateway's texts when the identity service has refused the password without a reason. */
const UPSTREAM_TEXTS = [
  'upstream http error',
  '/oauth2/token',
  'could not invoke operation post',
  'not found',
  'não encontrado',
  'nao encontrado',
];

/** Matches the gateway's text when the identity service itself has failed: "… status code 503". */
const BROKEN_SERVICE = /\b(status code|http error)\W+5\d\d\b/i;

export function signInFailureOf(failure: unknown): SignInFailure {
  const [first] = graphQLErrorsOf(failure);
  if (!first) return transportFailureOf(failure);

  const { response } = first.extensions ?? {};
  const errorCode = textAt(response, 'headers', 'errorcode');
  const attempt = textAt(response, 'headers', 'attempt');
  const answer = textAt(response, 'body', 'user error');
  const text = answer || textAt(first, 'message');

  const isBlocked =
    text.includes('Seu acesso foi bloqueado') ||
    (text.includes('Usuário ou senha inválida') && errorCode === '2');
  if (isBlocked) return { loginErrorCode: BLOCKED };
  if (errorCode === '1' || errorCode === '2') {
    return { error: text, loginErrorCode: { errorCode, attempt } };
  }
  if (text.includes('UNCONFIRMED#')) {
    const email = text.split('#')[1] ?? '';
    return { unconfirmedUser: { email }, log: 'Usuário não confirmado!' };
  }
  if (!text) {
    const log = `Login error without message. Fallback shown. Code: ${errorCode || 'n/a'}`;
    return { error: SIGN_IN_FALLBACK, isShown: true, isUnjudged: true, log };
  }
  const isRefusal = UPSTREAM_TEXTS.some((part) => text.toLowerCase().includes(part));
  const isBroken = textAt(response, 'status').startsWith('5') || BROKEN_SERVICE.test(text);
  // The gateway's texts about its own failures are not for the user, either.
  if (isBroken || (!answer && !isRefusal)) {
    return { error: SIGN_IN_FALLBACK, isShown: true, isUnjudged: true, log: text };
  }
  return { error: isRefusal ? 'Senha ou usuário incorreto' : text, isShown: true, log: text };
}

/** The gateway can't be reached, or its answer isn't valid. The error's text is only for the log. */
const transportFailureOf = (failure: unknown): SignInFailure => ({
  error: failureText(failure, SIGN_IN_FALLBACK),
  isShown: true,
  isUnjudged: true,
  log: failure instanceof Error ? failure.message : String(failure),
});

/** Gives the text at a path in the gateway's answer. An empty text if there is none. */
function textAt(value: unknown, ...path: string[]): string {
  const found = path.reduce<unknown>(
    (member, name) => (member instanceof Object ? Reflect.get(member, name) : undefined),
    value,
  );
  return found === undefined || found === null ? '' : String(found);
}
