/*
 * Runs a browser sign-in through to a stored token. `signInTarget` asks for authorization, ends
 * the old session, removes its refresh token and only then stores the new access token. When a
 * step fails, `report` logs the code and shows the notice that `noticeOf` picks for it, and the
 * failure goes on to the caller.
 */
import {
  describeFailure,
  handleLoginFailedByEventPrefix,
  logMessage,
  withoutSecrets,
} from '@/services/analytics';
import { authorize, codeOf, storeToken } from '@/services/identity-provider';
import { leaveSession } from '@/services/leave-session';
import type { Status } from '@/services/status';
import { removeItem } from '@/services/storage';

/** Signs in on the identity provider's pages, which open at the given target, and stores the token. */
export async function signInTarget(target: string, status: Status): Promise<void> {
  try {
    const result = await authorize({ target, force_logout: '1' });
    // The result holds the access token, so its secrets are taken out before it becomes log text.
    logMessage(`openSSOInTarget: Sign in result: ${JSON.stringify(withoutSecrets(result))}`);
    if (!result.accessToken) {
      report('authentication_failed_after_authorize', status);
      throw new Error('Houve um erro não identificado corretamente.');
    }
    // Comes after the token check, so a cancelled or refused authorization leaves the old session
    // as it was.
    await leaveSession();
    // A sign-out keeps the refresh token, so the last person's token has to be removed here.
    await removeItem('refreshToken');
    await storeToken(result.accessToken);
  } catch (failure) {
    report(codeOf(failure) ?? '', status);
    logMessage(`openSSOInTarget: Sign in error: ${describeFailure(failure)}`);
    throw failure;
  }
}

function report(code: string, { addWarning, addError }: Status) {
  handleLoginFailedByEventPrefix(code, {
    risk: 'high',
    message: `Error OAuth2 : ${code}`,
    screen: 'signInWithSocialMedia',
  });
  const { message, isError } = noticeOf(code);
  logMessage(message);
  if (isError) addError({ message });
  else addWarning({ message });
}

/**
 * Codes without a case, such as the empty text for a failure that has no code, get the general
 * warning. Without `isError` the notice is a warning: 'browser_not_found' warns,
 * 'token_exchange_failed' is an error.
 */
function noticeOf(code: string): { message: string; isError?: true } {
  switch (code) {
    case 'authentication_failed':
      return { message: 'Operação cancelada pelo usuário!' };
    case 'token_exchange_failed':
    case 'token_refresh_failed':
    case 'service_configuration_fetch_error':
    case 'authentication_failed_after_authorize':
      return { message: 'Houve uma falha ao tentar realizar o login!', isError: true };
    case 'browser_not_found':
      return { message: 'Não foi possivel abrir seu navegador!' };
    default:
      return { message: 'Não foi possível realizar o login, tente novamente!' };
  }
}
