export { decodeJWT } from './decodeJWT';
export {
  type ProfileActions,
  ProfileContext,
  ProfileContextProvider,
  type ProfileState,
  useProfileService,
} from './ProfileContext';
export { storeProfileFromToken } from './storedProfile';
export type { SSOProfile } from './types';
