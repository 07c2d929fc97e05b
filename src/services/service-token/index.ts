export { createSsoToken } from './createSsoToken';
export { lookUpProfiles, profileLookupClient } from './profileLookup';
export { useUpdateUser } from './useUpdateUser';
