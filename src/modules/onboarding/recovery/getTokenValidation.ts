import { inTime } from '@/services/timing';
import { settings } from '@/settings';

/** Asks the service whether a captcha's token is valid. Fails if there is no answer. */
export const getTokenValidation = (token: string): Promise<{ success?: boolean } | null> =>
  inTime(async (signal) => {
    const answer = await fetch(`${settings.RECAPTCHA_FUNCTION_URL}/captchavalidator`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', RecaptchaToken: token },
      body: '{}',
      signal,
    });
    const { ok, status } = answer;
    if (!ok)
      throw Object.assign(new Error(`Request failed with status code ${status}`), { status });
    return answer.json();
  });
