import { useCallback, useState } from 'react';
import { useNavigation } from '@/services/navigation';
import { uploadPrescriptionRefund } from '@/services/refund';
import { useStatus } from '@/services/status';
import { useLoadingDocument } from '../receipt/useLoadingDocument';

/** Lets the user pick a prescription, uploads it, and opens the form for its details. */
export function useNewPrescription() {
  const { navigate, isFocused } = useNavigation();
  const { addError, removeErrors } = useStatus();
  const { activeLoading, setActiveLoading, LoadingDocumentView } = useLoadingDocument();
  const [isPicking, setIsPicking] = useState(false);
  const pick = useCallback(() => setIsPicking(true), []);

  const onPicture = async (path: string | null) => {
    setIsPicking(false);
    if (!path) return;
    removeErrors();
    setActiveLoading(true);
    try {
      const prescription = await uploadPrescriptionRefund(path);
      if (isFocused()) navigate('refund/prescription-information', { prescription });
    } catch {
      addError({ message: 'Erro ao anexar comprovante' });
    } finally {
      setActiveLoading(false);
    }
  };

  return { activeLoading, LoadingDocumentView, isPicking, pick, onPicture };
}
