export { biometryEvent } from './biometryEvent';
export { isBiometrySwitchedOn, switchBiometry } from './consent';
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
