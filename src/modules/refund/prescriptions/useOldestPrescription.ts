import { useBeneficiaryService } from '@/services/beneficiary';

/** The group of companies whose people have treatments for a long time. */
const WITH_LONG_TREATMENTS = '282';

/** How many days before the purchase a prescription may have been written. */
export const useOldestPrescription = () => {
  const [{ company }] = useBeneficiaryService();
  return company.group?.id === WITH_LONG_TREATMENTS ? 730 : 365;
};
