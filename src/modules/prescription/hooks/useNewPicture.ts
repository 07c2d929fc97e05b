import { useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { useNavigation } from '@/services/navigation';
import { addError, PrescriptionStore, usePrescriptionValidationAI } from '@/services/prescriptions';
import { useStatus } from '@/services/status';
import { useFamily } from './useFamily';

type NewPicture = {
  /** The card that the picture is checked for. */
  cardNumber: string;
  sale: CurrentSale | null;
  /** Called when the picture waits to be sent, unless the user has left the screen by then. */
  onSaved: () => void;
};

/** Takes a picture, has it checked and puts it into the queue. */
export function useNewPicture({ cardNumber, sale, onSaved }: NewPicture) {
  const { cpf } = useFamily();
  const { isFocused } = useNavigation();
  const status = useStatus();
  const [isPicking, setIsPicking] = useState(false);
  const { getPrescriptionValidationAI, isLoadingValidationAI, checkAIValidation } =
    usePrescriptionValidationAI();

  const keep = async (path: string | null) => {
    setIsPicking(false);
    if (!path) return;
    const result = await getPrescriptionValidationAI(cardNumber, path);
    try {
      await new PrescriptionStore().saveNewPicture(path, sale, result, cpf);
      if (isFocused()) onSaved();
    } catch (failure) {
      addError(failure);
      status.addError({ message: 'Não foi possivel realizar esta ação.' });
    }
  };

  return {
    take: () => setIsPicking(true),
    /** Properties of the picker, which stays while the check's page takes the place of the rest. */
    picker: { active: isPicking, onPicture: keep },
    isChecking: isLoadingValidationAI,
    /** Whether the check is in use, as the last picture has shown. */
    isCheckUsed: checkAIValidation === true,
  };
}
