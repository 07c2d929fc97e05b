export { biometryEvent } from './biometryEvent';
export { isBiometrySwitchedOn, switchBiometry } from './consent';
export { decryptProp, encryptProp, encryptUserBiometrics } from './records';
export { unlockSavedAccounts } from './unlockSavedAccounts';
export { useBiometry } from './useBiometry';
export { useSavedUserBiometrics } from './useSavedUserBiometrics';
