export { failureText, GENERAL_ERROR } from './failureText';
export { CONNECTION_ERROR, useInitializingAccess } from './useInitializingAccess';
