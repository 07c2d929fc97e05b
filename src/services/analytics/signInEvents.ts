import { type EventParameters, eventNamed, logEvent } from './log';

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

/** Logs a failed sign-in. The name of the event contains the reason. */
export const handleLoginFailedByEventPrefix = (code: string, parameters: EventParameters) =>
  logEvent(`handleLoginFailedBy_${code}`, parameters);
