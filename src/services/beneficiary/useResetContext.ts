import { useAppState } from '@/services/app-state';
import { useBeneficiaryService } from './BeneficiaryContext';

/** No screen uses this yet. Resets the shared state and the beneficiary together. */
export const useResetContext = () => {
  const { resetContext } = useAppState();
  const [, { resetBeneficiary }] = useBeneficiaryService();
  return { resetContext, resetBeneficiary };
};
