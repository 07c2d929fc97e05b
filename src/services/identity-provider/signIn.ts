import type { Authorization } from '@/platform/oauth';
import { onLoginOAuthFail, onLoginTokenNotGenerated } from '@/services/analytics';
import { leaveSession } from '@/services/leave-session';
import { removeItem } from '@/services/storage';
import { settings } from '@/settings';
import { authConfig, authorize } from './authorize';
import { codeOf, getErrorAuthorized, SIGN_IN_FAILED } from './errors';
import { storeToken } from './token';

/** The parameters of each attempt: first ask the user, then nothing special, then a new sign-in. */
const ATTEMPTS: Record<string, string>[] = [{ user_prompt: '1' }, {}, { force_logout: '1' }];

const screen = 'LoginAuth0';

/** Signs in on the provider's pages and stores the access token. Errors have texts for the user. */
export async function loginWithAuth0(
  useLogoutRedirect = false,
  attempt = 1,
  parameters = ATTEMPTS[attempt - 1] ?? {},
): Promise<string> {
  try {
    const { accessToken } = await authorize(
      parameters,
      useLogoutRedirect ? settings.O_AUTH_2_LOGOUT_URL : settings.O_AUTH_2_REDIRECT_URL,
    );
    if (accessToken) {
      await forgetLastSession();
      // A sign-out keeps the refresh token, so the last person's token has to be removed here.
      await removeItem('refreshToken');
      await storeToken(accessToken);
      return accessToken;
    }
    const message = `After authorize method runs, accessToken was not found. Attempt: ${attempt}`;
    onLoginTokenNotGenerated({ risk: 'high', message, screen });
    if (attempt < ATTEMPTS.length) return await loginWithAuth0(useLogoutRedirect, attempt + 1);
    throw new Error(SIGN_IN_FAILED);
  } catch (failure) {
    await forgetLastSession();
    const code = codeOf(failure);
    onLoginOAuthFail({ risk: 'high', message: `Error OAuth2 : ${code ?? ''}`, screen });
    throw code ? getErrorAuthorized(code) : failure;
  }
}

/**
 * Lets a new person register on the provider's pages, which first forget the last person. The CPF is not
 * sent, because the provider's pages ask for it.
 */
export const registrationWithAuth0 = (_cpf?: string): Promise<string> =>
  loginWithAuth0(false, 1, { ...ATTEMPTS[0], force_logout: '1' });

const WAITS_FOR_CONFIRMATION = 'User registered, awaiting for email account confirmation';

/**
 * No screen uses this yet. If it fails, it gives whether the user has registered and has to confirm the
 * e-mail address.
 */
export async function registerInSSO(): Promise<Authorization | boolean> {
  try {
    return await authorize({
      target: 'register',
      force_logout: '1',
      redirect_back_unconfirmed_user: '1',
    });
  } catch (failure) {
    const message = failure instanceof Error ? failure.message : '';
    return [WAITS_FOR_CONFIRMATION, `unconfirmed_user: ${WAITS_FOR_CONFIRMATION}`].includes(
      message,
    );
  }
}

async function forgetLastSession() {
  await removeItem(authConfig.challengeStoreKey);
  await leaveSession();
}
