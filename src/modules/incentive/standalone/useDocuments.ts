import { useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useStatus } from '@/services/status';
import { uploadIncentiveInvoicePhoto, uploadIncentivePrescriptionPhoto } from './uploads';

export type Kind = 'prescription' | 'invoice';

export type Slot = {
  /** The address of the uploaded file. Empty if there is none. */
  readonly url: string;
  readonly isUploading: boolean;
};

const empty: Slot = { url: '', isUploading: false };

const uploads = {
  prescription: uploadIncentivePrescriptionPhoto,
  invoice: uploadIncentiveInvoicePhoto,
};

/** Holds the two files of a request. Each is uploaded as soon as it is chosen. */
export function useDocuments() {
  const [{ beneficiary }] = useBeneficiaryService();
  const { addError, removeErrors } = useStatus();
  const [slots, setSlots] = useState({ prescription: empty, invoice: empty });
  const change = (kind: Kind, slot: Slot) => setSlots((last) => ({ ...last, [kind]: slot }));

  const upload = async (kind: Kind, path: string) => {
    removeErrors();
    change(kind, { url: '', isUploading: true });
    try {
      const { bucketUrl = '' } = (await uploads[kind](path, beneficiary)) ?? {};
      change(kind, { url: bucketUrl, isUploading: false });
    } catch {
      change(kind, empty);
      addError({ message: 'Não foi possível anexar o arquivo. Tente novamente.', isVorna: true });
    }
  };

  return { ...slots, upload, remove: (kind: Kind) => change(kind, empty) };
}
