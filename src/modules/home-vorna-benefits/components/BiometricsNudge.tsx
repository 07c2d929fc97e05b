import { useSavedUserBiometrics } from '@/services/biometrics';
import { useIsFocused } from '@/services/navigation';
import { BiometricsModal } from './BiometricsModal';

/** Suggests biometrics when it is time to, and only while nothing else lies over the home. */
export const BiometricsNudge = () => {
  const { showBiometricModal, handleCloseBiometricsModal } = useSavedUserBiometrics();
  const isFocused = useIsFocused();
  return showBiometricModal && isFocused ? (
    <BiometricsModal onClose={handleCloseBiometricsModal} />
  ) : null;
};
