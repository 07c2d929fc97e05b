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
export { useSavedUserBiometrics } from './useSavedUserBiometrics';
