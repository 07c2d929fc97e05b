import { useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { reportFailure } from '@/services/analytics';
import { useNavigation } from '@/services/navigation';
import { PrescriptionStore, usePrescriptionValidationAI } from '@/services/prescriptions';
import { useStatus } from '@/services/status';
import { useFamily } from '../useFamily';

type NewPicture = {
  /** The card that the picture is for. */
  cardNumber: string;
  sale: CurrentSale | null;
  /** Called when the picture waits to be sent, unless the user has left the screen by then. */
  onSaved: () => void;
};

/** Takes a picture, puts it into the queue and has it checked: there it outlives the app's end. */
export function useNewPicture({ cardNumber, sale, onSaved }: NewPicture) {
  const { cpf } = useFamily();
  const { isFocused } = useNavigation();
  const status = useStatus();
  const [isPicking, setIsPicking] = useState(false);
  const { getPrescriptionValidationAI, isLoadingValidationAI, checkAIValidation } =
    usePrescriptionValidationAI();

  const check = async ({ uuid, location }: { uuid: string; location: string }, card: string) => {
    const verdict = await getPrescriptionValidationAI(card, location);
    const approval = { statusValidationAI: true, reasonValidationAI: '' };
    await new PrescriptionStore().save({ uuid, ...(verdict ?? approval) });
  };

  const keep = async (path: string | null) => {
    setIsPicking(false);
    if (!path) return;
    try {
      const kept = await new PrescriptionStore().saveNewPicture(path, sale, {}, cpf, cardNumber);
      await check(kept, cardNumber);
      if (isFocused()) onSaved();
    } catch (failure) {
      reportFailure(failure);
      status.addError({ message: 'Não foi possivel realizar esta ação.' });
    }
  };

  return {
    take: () => setIsPicking(true),
    /** Has a picture of the queue checked for that card, and keeps the verdict. */
    check,
    /** Properties of the picker, which stays while the check's page takes the place of the rest. */
    picker: { active: isPicking, onPicture: keep },
    isChecking: isLoadingValidationAI,
    /** Whether the check is in use, as the last picture has shown. */
    isCheckUsed: checkAIValidation === true,
  };
}
