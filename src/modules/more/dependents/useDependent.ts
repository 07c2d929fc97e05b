import { useBeneficiaryService } from '@/services/beneficiary';
import { useRoute } from '@/services/navigation';

/**
 * The dependent for whom the screen was opened. An invitation may have changed the dependent's data since
 * then, so this is the record as it is now.
 */
export function useDependent() {
  const given = useRoute<'more/dependent' | 'more/dependent-invite'>().params?.dependent;
  const [{ beneficiary }] = useBeneficiaryService();
  return beneficiary.dependents?.find((member) => member?.id === given?.id) ?? given;
}
