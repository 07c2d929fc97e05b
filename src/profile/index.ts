export { decodeJWT } from './decodeJWT';
export {
  type ProfileActions,
  ProfileContext,
  ProfileContextProvider,
  type ProfileState,
  useProfileService,
} from './ProfileContext';
export type { SSOProfile } from './types';
