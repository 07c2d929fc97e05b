import { useBeneficiaryService } from '@/services/beneficiary';

/** The people of these companies are told on which day a refund will be paid. */
const GROUP = '279';

export const useHasPaymentForecast = () => {
  const [{ company }] = useBeneficiaryService();
  return company.group?.id === GROUP;
};
