/*
 * Simulates the captcha check: one fixed token succeeds, another gets `success: false`, and a
 * missing header gets 400.
 */
import { HttpError, type Route } from '../router';

export const captchaRoutes: Route[] = [
  {
    method: 'POST',
    path: '/captcha/captchavalidator',
    handle({ headers }) {
      if (!headers.recaptchatoken) throw new HttpError(400, 'The header RecaptchaToken is missing');
      return { body: { success: headers.recaptchatoken === 'simulated-captcha-token' } };
    },
  },
];
