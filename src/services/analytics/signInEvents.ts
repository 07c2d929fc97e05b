import type { EventParameters } from '@/platform/analytics';
import { eventNamed, logEvent } from './log';

export const onLoginFailedNoTokenFound = eventNamed('handleLoginFailedNoTokenFound');
export const onLoginFailedDecodedToken = eventNamed('handleLoginFailedDecodedToken');
export const onLoginFailedExpiredToken = eventNamed('handleLoginFailedExpiredToken');
export const onLoginFailedRetrieveToken = eventNamed('handleLoginFailedRetrieveToken');
/** No screen uses this yet. */
export const onLoginFailedTokenExpiredLoginAuth0 = eventNamed(
  'handleLoginFailedTokenExpiredLoginAuth0',
);
export const onLoginTokenNotGenerated = eventNamed('handleLoginTokenNotGenerated');
export const onLoginOAuthFail = eventNamed('handleLoginOAuthFail');

/** The event is named after what made the sign-in fail. */
export const handleLoginFailedByEventPrefix = (code: string, parameters: EventParameters) =>
  logEvent(`handleLoginFailedBy_${code}`, parameters);
