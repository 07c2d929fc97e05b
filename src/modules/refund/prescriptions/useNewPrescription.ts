import { useCallback, useState } from 'react';
import { useNavigation } from '@/services/navigation';
import { uploadPrescriptionRefund } from '@/services/refund';
import { useDocumentUpload } from '../receipt/useDocumentUpload';

/** Lets the user pick a prescription, uploads it, and opens the form for its details. */
export function useNewPrescription() {
  const { navigate } = useNavigation();
  const [isPicking, setIsPicking] = useState(false);
  const pick = useCallback(() => setIsPicking(true), []);
  const [upload, isUploading] = useDocumentUpload(uploadPrescriptionRefund, (prescription) =>
    navigate('refund/prescription-information', { prescription }),
  );
  const onPicture = (path: string | null) => {
    setIsPicking(false);
    if (path) void upload(path);
  };
  return { isUploading, isPicking, pick, onPicture };
}
