export { decryptUser, type SavedAccount } from './accounts';
export { decryptText, encryptText } from './encryption';
export { useSavedUsersEffects } from './useSavedUsersEffects';
