import { useBeneficiaryService } from '@/services/beneficiary';

/** The group of companies whose people see on which day a refund will be paid. */
const GROUP = '279';

export const useHasPaymentForecast = () => {
  const [{ company }] = useBeneficiaryService();
  return company.group?.id === GROUP;
};
