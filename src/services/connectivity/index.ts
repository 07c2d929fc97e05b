export { CONNECTION_ERROR, useInitializingAccess } from './useInitializingAccess';
