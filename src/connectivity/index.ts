export { CONNECTION_ERROR, networkProbe, useInitializingAccess } from './useInitializingAccess';
