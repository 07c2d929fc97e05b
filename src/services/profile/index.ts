export {
  ProfileContext,
  ProfileContextProvider,
  useProfileService,
} from './ProfileContext';
export { requestDeletion } from './requestDeletion';
export {
  changeStoredProfile,
  markProfileStale,
  readStoredProfile,
  storeProfileFromToken,
} from './storedProfile';
export type { SSOProfile } from './types';
