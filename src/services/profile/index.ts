export {
  ProfileContext,
  ProfileContextProvider,
  useProfileService,
} from './ProfileContext';
export {
  changeStoredProfile,
  markProfileStale,
  readStoredProfile,
  storeProfileFromToken,
} from './storedProfile';
export type { SSOProfile } from './types';
export { useDeletionRequest } from './useDeletionRequest';
