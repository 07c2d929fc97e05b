export { biometryEvent } from './biometryEvent';
export { isBiometrySwitchedOn, switchBiometry } from './consent';
export {
  encryptProp,
  encryptUserBiometrics,
} from './records';
export { useBiometry } from './useBiometry';
export { useSavedAccountAccess } from './useSavedAccountAccess';
export { useSavedUserBiometrics } from './useSavedUserBiometrics';
