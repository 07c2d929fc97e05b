import { usePicker } from '@/flows/prescription-picker';
import type { CurrentSale } from '@/records/purchase';
import { reportFailure } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import {
  PrescriptionStore,
  usePictureOwner,
  usePrescriptionValidationAI,
} from '@/services/prescriptions';
import { useStatus } from '@/services/status';

type NewPicture = {
  /** The card that the picture is for. */
  cardNumber: string;
  sale: CurrentSale | null;
  /** Called when the picture is ready to be sent, but not if the user has left the screen. */
  onSaved?: () => void;
};

/** Takes a picture, stores it and has it checked. The stored picture is kept even if the app is closed. */
export function useNewPicture({ cardNumber, sale, onSaved }: NewPicture) {
  const owner = usePictureOwner();
  const { isFocused } = useNavigation();
  const status = useStatus();
  const { checkStored, isLoadingValidationAI, checkAIValidation } = usePrescriptionValidationAI();

  const [take, picker] = usePicker(async (path) => {
    try {
      const kept = await new PrescriptionStore().saveNewPicture(path, sale, {}, owner, cardNumber);
      await checkStored(kept, cardNumber);
      if (isFocused()) onSaved?.();
    } catch (failure) {
      reportFailure(failure);
      status.addError({ message: 'Não foi possivel realizar esta ação.' });
    }
  });

  return {
    take,
    /** Has a stored picture checked for a card, and stores the result. */
    check: checkStored,
    picker,
    isChecking: isLoadingValidationAI,
    /** Whether pictures are checked at all. It is known after the first check. */
    isCheckUsed: checkAIValidation === true,
  };
}
