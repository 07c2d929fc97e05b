/*
 * Logs the ways in which a sign-in fails, with parameters from the caller. The exports start with
 * `onLogin` but the logged names with `handleLogin`, so search the reports for the string. The
 * last function builds its name from a code: "timeout" gives `handleLoginFailedBy_timeout`.
 */
import type { EventParameters } from '@/platform/analytics';
import { logEvent } from './log';

const event = (name: string) => (parameters: EventParameters) => logEvent(name, parameters);

export const onLoginFailedNoTokenFound = event('handleLoginFailedNoTokenFound');
export const onLoginFailedDecodedToken = event('handleLoginFailedDecodedToken');
export const onLoginFailedExpiredToken = event('handleLoginFailedExpiredToken');
export const onLoginFailedRetrieveToken = event('handleLoginFailedRetrieveToken');
export const onLoginFailedTokenExpiredLoginAuth0 = event('handleLoginFailedTokenExpiredLoginAuth0');
export const onLoginTokenNotGenerated = event('handleLoginTokenNotGenerated');
export const onLoginOAuthFail = event('handleLoginOAuthFail');

/** The event is named after what made the sign-in fail. */
export const handleLoginFailedByEventPrefix = (code: string, parameters: EventParameters) =>
  logEvent(`handleLoginFailedBy_${code}`, parameters);
