import { useFreeFront } from '@/components/LayerHost';
import { useSavedUserBiometrics } from '@/services/biometrics';
import { useIsFocused } from '@/services/navigation';
import { BiometricsModal } from './BiometricsModal';

/** Suggests biometrics after some of the sign-ins, when nothing else is open above the home. */
export const BiometricsNudge = () => {
  const { showBiometricModal, handleCloseBiometricsModal } = useSavedUserBiometrics();
  const isFocused = useIsFocused();
  const isVisible = useFreeFront(showBiometricModal && isFocused);
  return isVisible ? <BiometricsModal onClose={handleCloseBiometricsModal} /> : null;
};
