export { type Account, decryptUser, encryptUser, type SavedAccount } from './accounts';
export { decryptText, encryptText } from './encryption';
export { useSavedUsersEffects } from './useSavedUsersEffects';
