export { biometryEvent } from './biometryEvent';
export {
  type BiometricAccount,
  decryptProp,
  decryptUserBiometrics,
  encryptProp,
  encryptUserBiometrics,
  type UserBiometrics,
} from './records';
export { useBiometry } from './useBiometry';
export { useSavedAccountAccess } from './useSavedAccountAccess';
export { useSavedUserBiometrics } from './useSavedUserBiometrics';
