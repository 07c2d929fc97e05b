import { useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useStatus } from '@/services/status';
import { uploadIncentiveInvoicePhoto, uploadIncentivePrescriptionPhoto } from './uploads';

export type Kind = 'prescription' | 'invoice';

/** Holds the two files of a request. Each is uploaded as soon as it is chosen. */
export const useDocuments = () => ({
  prescription: useDocument(uploadIncentivePrescriptionPhoto),
  invoice: useDocument(uploadIncentiveInvoicePhoto),
});

function useDocument(store: typeof uploadIncentiveInvoicePhoto) {
  const [{ beneficiary }] = useBeneficiaryService();
  const { addError } = useStatus();
  /** The address of the uploaded file. Empty if there is none. */
  const [url, setUrl] = useState('');
  const [upload, isUploading] = useExclusive(async (path: string) => {
    try {
      setUrl((await store(path, beneficiary))?.bucketUrl ?? '');
    } catch {
      addError({ message: 'Não foi possível anexar o arquivo. Tente novamente.', isVorna: true });
    }
  });
  return { url, isUploading, upload, remove: () => setUrl('') };
}
