import { useCallback, useEffect, useMemo, useState } from 'react';
import type { PurchaseDetailParams } from '@/routes/extract';
import { logEvent, logScreenView } from '@/services/analytics';
import { useCurrentSale } from '@/services/app-state';
import { selectedUser, useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import {
  PRESCRIPTION_STATUS,
  type PrescriptionRecord,
  PrescriptionStore,
  useHasPrescription,
  usePictureOwner,
  usePictures,
} from '@/services/prescriptions';
import {
  type CurrentSale,
  deadlineOf,
  getPrescriptionLimitDays,
  hasPassed,
  onBtnSendPrescriptionPress,
  type PurchaseFacts,
} from '@/services/statement';
import { useStatus } from '@/services/status';
import type { DocumentStatusProps } from './DocumentStatus';

/**
 * The state of the prescription, and functions to see or send it. For the health incentive, `picker` takes
 * the picture here. Otherwise the screens of the prescriptions do that.
 */
export function usePrescriptionDocument({
  detail: { purchase },
  isAllowedSendReceita,
  isFromSbe,
}: Required<PurchaseDetailParams>) {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { saveCurrentSale } = useCurrentSale();
  const { navigate, push } = useNavigation();
  const { addError } = useStatus();
  const [isPicking, setIsPicking] = useState(false);
  const { wasSentHere, hasWaiting, markAsSent } = useSentHere(purchase);
  /** True after the user has chosen a prescription that was sent before. */
  const [isBound, setIsBound] = useState(false);
  const countsAsSent = purchase.prescriptionSent || isBound;
  const deadline = deadlineOf(purchase.purchaseDate, getPrescriptionLimitDays(company));
  const saleData = useMemo(() => saleOf(purchase), [purchase]);
  const owner = usePictureOwner();
  // Asks the service, because the statement shows a removal only after it was loaded again.
  const isHeld = useHasPrescription(countsAsSent ? saleData : null);
  const isSent = wasSentHere || (isHeld ?? countsAsSent);

  const openPrescriptions = () => {
    saveCurrentSale(saleData);
    navigate('prescription', { screen: 'prescription/index', params: { saleData } });
  };

  const send = () => {
    if (isFromSbe) return hasWaiting ? openSummary() : setIsPicking(true);
    onBtnSendPrescriptionPress({
      screen: 'ExtractDetail',
      component: 'PrescriptionSubmissionAlert',
      message: 'Usuário clickou em Enviar Receita.',
      trigger: 'click',
    });
    logEvent('envio_documento', { tipo_documento: 'receita', envio_tipo: 'manual' });
    logScreenView('prescription', 'prescription');
    openPrescriptions();
  };

  const [keepPicture] = useExclusive(async (path: string) => {
    saveCurrentSale(saleData);
    try {
      await new PrescriptionStore().saveNewPicture(path, saleData, undefined, owner);
    } catch {
      addError({ message: 'Não foi possivel realizar esta ação.', isVorna: true });
      return;
    }
    openSummary();
  });

  const handleUploadImage = (path: string) => {
    setIsPicking(false);
    if (path) void keepPicture(path);
  };

  const openSummary = () =>
    navigate('prescription', {
      screen: 'prescription/send',
      params: {
        beneficiary: selectedUser(beneficiary),
        saleData,
        onSendPrescriptionFinished: markAsSent,
      },
    });

  /** Opens the sent prescriptions. The screens of the incentive may be open below and stay as they are. */
  const chooseSent = () => {
    setIsPicking(false);
    saveCurrentSale(saleData);
    push('incentive', {
      screen: 'incentive/prescription',
      params: { onGoBack: () => setIsBound(true) },
    });
  };

  const canSend = isAllowedSendReceita && !hasPassed(deadline);
  const sending = canSend ? { label: 'Enviar receita', onPress: send } : undefined;
  const status: Pick<DocumentStatusProps, 'isSent' | 'deadline' | 'action'> = {
    isSent,
    deadline: deadline?.format('DD/MM/YYYY'),
    action: isSent ? { label: 'Ver Receita', onPress: openPrescriptions } : sending,
  };
  return { status, picker: { isOpen: isPicking, onPicture: handleUploadImage, chooseSent } };
}

/**
 * Whether a prescription was sent from this phone, which the statement knows only after a new load, and
 * whether a picture still waits to be sent.
 */
function useSentHere(purchase: PurchaseFacts) {
  const owner = usePictureOwner();
  const [wasSentHere, setSentHere] = useState(false);
  const markAsSent = useCallback(() => setSentHere(true), []);

  const find = useCallback(async () => {
    if (!purchase.purchaseCode) return [];
    return new PrescriptionStore().withSale(saleOf(purchase)).ofOwner(owner).find();
  }, [purchase, owner]);
  const pictures = usePictures(find);
  useEffect(() => {
    if (pictures) setSentHere(pictures.some(isUploaded));
  }, [pictures]);

  const hasWaiting = pictures?.some((picture) => !isUploaded(picture));
  return { wasSentHere, hasWaiting, markAsSent };
}

const isUploaded = ({ status }: PrescriptionRecord) =>
  status === PRESCRIPTION_STATUS.UPLOAD_SUCCESS;

const saleOf = ({
  cardNumber,
  sequence,
  purchaseCode,
  purchaseDate,
}: PurchaseFacts): CurrentSale => ({
  cardNumber,
  sequenceCode: String(sequence),
  purchaseCode,
  purchaseDate,
});
