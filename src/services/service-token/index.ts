export { createSsoToken } from './createSsoToken';
export { lookUpProfiles, profileLookupClient } from './profileLookup';
export { ssoMasterClient, useUpdateUser } from './useUpdateUser';
