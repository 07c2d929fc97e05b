export { decodeJWT } from './decodeJWT';
export {
  type ProfileActions,
  ProfileContext,
  ProfileContextProvider,
  type ProfileState,
  useProfileService,
} from './ProfileContext';
export {
  changeStoredProfile,
  markProfileStale,
  readStoredProfile,
  storeProfileFromToken,
} from './storedProfile';
export type { SSOProfile } from './types';
