import { usePicker } from '@/flows/prescription-picker';
import { useNavigation } from '@/services/navigation';
import { uploadPrescriptionRefund } from '@/services/refund';
import { useDocumentUpload } from '../receipt/useDocumentUpload';

/** Lets the user pick a prescription, uploads it, and opens the form for its details. */
export function useNewPrescription() {
  const { navigate } = useNavigation();
  const [upload, isUploading] = useDocumentUpload(uploadPrescriptionRefund, (prescription) =>
    navigate('refund/prescription-information', { prescription }),
  );
  const [pick, picker] = usePicker(upload);
  return { isUploading, pick, picker };
}
