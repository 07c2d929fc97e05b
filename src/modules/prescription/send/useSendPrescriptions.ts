import { useCallback, useEffect, useRef, useState } from 'react';
import { useLeaveIfExpired } from '@/flows/route-guard';
import type { CurrentSale } from '@/records/purchase';
import { logEvent, reportFailure } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useFocusEffect, useNavigation, useRoute } from '@/services/navigation';
import {
  type Ending,
  filterPrescriptionsNotSent,
  filterUnchecked,
  findWaiting,
  isPurchase,
  isSamePurchase,
  type PrescriptionRecord,
  PrescriptionStore,
  type Sending,
  sending,
  usePictureOwner,
  useSending,
} from '@/services/prescriptions';
import { type Status, useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { useNewPicture } from '../attach/useNewPicture';
import { getNameByCardNumber } from '../rows';
import { useFamily } from '../useFamily';
import { useSale } from '../useSale';
import { useWaitingPictures } from './useWaitingPictures';

/** The title of the page that tells the success. */
export const SUCCESS = 'Receita enviada com sucesso!';

/** Gives the pictures of the summary, and the functions to send, add and remove them. */
export function useSendPrescriptions() {
  const { goBack } = useNavigation();
  const leaveIfExpired = useLeaveIfExpired();
  const { params } = useRoute<'prescription/send'>();
  const sale = useSale();
  const [{ beneficiary }] = useBeneficiaryService();
  const { self, familyCards } = useFamily();
  const owner = usePictureOwner();
  const { records } = useWaitingPictures(sale);
  const { isSending, isEarlier, hasSent, end } = useProgress(sale, records);
  const status = useStatus();
  const person = params?.beneficiary ?? self;
  const picture = useNewPicture({ cardNumber: person.cardNumber, sale });
  useDiscardRejected(isSending || hasSent || picture.isChecking ? undefined : records);

  /** Checks pictures that have no result yet, for example because the app was closed during their check. */
  const endChecks = useLatest(async (listed: readonly PrescriptionRecord[]) => {
    try {
      for (const record of filterUnchecked(listed)) {
        await picture.check(record, record.cardNumber ?? person.cardNumber);
      }
    } catch (failure) {
      reportFailure(failure);
    }
  });
  useEffect(() => void endChecks.current(records ?? []), [records, endChecks]);

  const [send] = useExclusive(async () => {
    const session = sending.session();
    // Reads the pictures again, because the list on the screen may not be up to date yet.
    await endChecks.current(await findWaiting(owner, sale));
    const waiting = await findWaiting(owner, sale);
    if (filterPrescriptionsNotSent(waiting).length === 0) {
      if (await leaveIfExpired()) return;
      return status.addWarning({ message: 'Não há receita aprovada para enviar.' });
    }
    logEvent('handleSendPrescription');
    const cardNumber = (isPurchase(sale) && sale.cardNumber) || person.cardNumber;
    const sender = { ...owner, ownCard: self.cardNumber, cardNumber, familyCards };
    const shipment = sending.start({ records: waiting, sale, sender, session });
    const outcome = await shipment?.outcome;
    if (!shipment || !outcome) return;
    // If the session has ended, the pictures are kept and can be sent after a new sign-in.
    if (outcome.failed + outcome.unbound > 0 && (await leaveIfExpired())) return;
    tell(outcome, shipment, status);
    end(outcome);
  });

  const [remove] = useExclusive(async (record: PrescriptionRecord) => {
    try {
      await new PrescriptionStore().removePicture(record);
    } catch (failure) {
      reportFailure(failure);
      return status.addError({ message: 'Não foi possivel realizar esta ação.' });
    }
    if (!records?.some(({ isValid }) => isValid())) goBack();
  });

  /** Gives the name of the picture's person: by the picture's card, or else by the purchase's card. */
  const nameOf = ({ cardNumber }: PrescriptionRecord) =>
    getNameByCardNumber(beneficiary, cardNumber ?? (isPurchase(sale) ? sale.cardNumber : null)) ||
    person.name;

  return {
    records,
    picture,
    nameOf,
    isSending,
    /** Whether an earlier shipment is being sent, and not the pictures of this summary. */
    isEarlier,
    /** Whether all pictures were sent. */
    hasSent,

    send,
    remove,

    finish() {
      params?.onSendPrescriptionFinished?.();
      goBack();
    },
  };
}

/**
 * Tells the result. People who have left the summary of these pictures read that an earlier prescription
 * is meant. They only read of a success if no other summary is open, because there it would seem to be
 * about the next pictures. The summary of these pictures has a page for the success.
 */
function tell({ sent, failed, unbound }: Ending, shipment: Sending, status: Status) {
  const shown = sending.shown();
  if (shown && isOwn(shipment, shown)) {
    if (failed > 0) status.addError({ message: 'Algumas receitas não foram enviadas' });
    if (unbound > 0) status.addError({ message: 'Erro ao associar a imagem a receita' });
  } else if (failed > 0) {
    status.addError({ message: 'Algumas receitas anteriores não foram enviadas' });
  } else if (unbound > 0) {
    status.addError({ message: 'Uma receita anterior não foi associada à compra' });
  } else if (sent > 0 && !shown) {
    status.addSuccess({ message: SUCCESS, isVorna: true });
  }
}

/** The progress of sending. It is also known if the user left while sending and opens the screen again. */
function useProgress(sale: CurrentSale | null, records: readonly PrescriptionRecord[] = none) {
  const running = useSending();
  /** The shipment of this purchase, until its outcome is known. */
  const [awaited, setAwaited] = useState<Sending>();
  const [hasSent, setHasSent] = useState(false);
  const end = useCallback(({ sent, failed, unbound, hasLeft }: Ending) => {
    if (sent > 0 && failed === 0 && unbound === 0 && !hasLeft) setHasSent(true);
  }, []);
  useEffect(() => {
    if (!running || !isSamePurchase(running.sale, sale)) return;
    setAwaited(running);
    running.outcome.then((outcome) => {
      setAwaited(undefined);
      if (outcome) end(outcome);
    });
  }, [running, sale, end]);
  useFocusEffect(useCallback(() => sending.show(records), [records]));
  // The shipment ends a moment before its outcome is known. Meanwhile the empty summary would be said.
  const shipment = running ?? awaited;
  return {
    isSending: shipment !== undefined,
    isEarlier: shipment !== undefined && !isOwn(shipment, records),
    hasSent,
    end,
  };
}

const none: readonly PrescriptionRecord[] = [];

/** Whether all pictures of a summary are in the shipment. Otherwise the shipment is an earlier one. */
const isOwn = ({ records }: Sending, listed: readonly PrescriptionRecord[]) =>
  listed.every(({ uuid }) => records.some((record) => record.uuid === uuid));

/** When the screen closes, removes the refused pictures whose reasons it has shown. */
function useDiscardRejected(shown: readonly PrescriptionRecord[] | undefined) {
  const seen = useRef<readonly PrescriptionRecord[]>([]);
  useEffect(() => {
    if (shown) seen.current = shown;
  }, [shown]);
  useEffect(
    () => () => {
      const discard = async () => {
        for (const record of await new PrescriptionStore().toRejectedByAIAndTOSend().find()) {
          const isSeen = seen.current.some(
            ({ uuid, statusValidationAI }) => uuid === record.uuid && statusValidationAI === false,
          );
          if (isSeen) await new PrescriptionStore().removePicture(record);
        }
      };
      discard().catch(reportFailure);
    },
    [],
  );
}
