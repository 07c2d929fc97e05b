export { failureText, GENERAL_ERROR, INTERNAL_ERROR } from './failureText';
export { CONNECTION_ERROR, useInitializingAccess } from './useInitializingAccess';
