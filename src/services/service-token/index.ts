export { createSsoToken } from './createSsoToken';
export { lookUpProfiles, profileLookupClient } from './profileLookup';
export { ssoMasterClient } from './ssoMasterClient';
export { useUpdateUser } from './useUpdateUser';
