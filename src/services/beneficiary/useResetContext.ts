import { useAppState } from '@/services/app-state';
import { useBeneficiaryService } from './BeneficiaryContext';

/** The two resets that start-over paths call together. */
export const useResetContext = () => {
  const { resetContext } = useAppState();
  const [, { resetBeneficiary }] = useBeneficiaryService();
  return { resetContext, resetBeneficiary };
};
