export { createSsoToken } from './createSsoToken';
export { lookUpProfiles, profileLookupClient } from './profileLookup';
export { serviceClient } from './serviceClient';
export { ssoMasterClient } from './ssoMasterClient';
export { useUpdateUser } from './useUpdateUser';
