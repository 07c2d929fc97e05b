import { useCallback, useEffect, useState } from 'react';
import { useLeaveIfExpired } from '@/flows/route-guard';
import type { CurrentSale } from '@/records/purchase';
import { logEvent, reportFailure } from '@/services/analytics';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useNavigation, useRoute } from '@/services/navigation';
import {
  type Ending,
  filterPrescriptionsNotSent,
  filterUnchecked,
  findWaiting,
  isPurchase,
  type PrescriptionRecord,
  PrescriptionStore,
  sending,
  useSending,
} from '@/services/prescriptions';
import { type Status, useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { useNewPicture } from '../attach/useNewPicture';
import { getNameByCardNumber } from '../rows';
import { useFamily } from '../useFamily';
import { useSale } from '../useSale';
import { useWaitingPictures } from './useWaitingPictures';

/** Gives the pictures of the summary, and the functions to send, add and remove them. */
export function useSendPrescriptions() {
  const { goBack } = useNavigation();
  const leaveIfExpired = useLeaveIfExpired();
  const { params } = useRoute<'prescription/send'>();
  const sale = useSale();
  const [{ beneficiary }] = useBeneficiaryService();
  const { self, cpf, familyCards } = useFamily();
  const { records, reload } = useWaitingPictures(sale);
  const { isSending, hasSent, end } = useProgress(sale);
  const status = useStatus();
  const person = params?.beneficiary ?? self;

  const picture = useNewPicture({
    cardNumber: person.cardNumber,
    sale,
    onSaved: () => void reload(),
  });
  useDiscardRejected(cpf);

  /** Checks pictures that have no result yet, for example because the app was closed during their check. */
  const endChecks = useLatest(async (listed: readonly PrescriptionRecord[]) => {
    const unchecked = filterUnchecked(listed);
    if (unchecked.length === 0) return;
    try {
      for (const record of unchecked) {
        await picture.check(record, record.cardNumber ?? person.cardNumber);
      }
      await reload();
    } catch (failure) {
      reportFailure(failure);
    }
  });
  useEffect(() => void endChecks.current(records ?? []), [records, endChecks]);

  const [send] = useExclusive(async () => {
    const session = sending.session();
    // Reads the pictures again, because the list on the screen may not be up to date yet.
    await endChecks.current(await findWaiting(cpf, sale));
    const waiting = filterPrescriptionsNotSent(await findWaiting(cpf, sale));
    if (waiting.length === 0) {
      return status.addWarning({ message: 'Não há receita aprovada para enviar.' });
    }
    logEvent('handleSendPrescription');
    const cardNumber = (isPurchase(sale) && sale.cardNumber) || person.cardNumber;
    const sender = { cpf, ownCard: self.cardNumber, cardNumber, familyCards };
    const outcome = await sending.start({ records: waiting, sale, sender, session })?.outcome;
    if (!outcome) return;
    // If the session has ended, the pictures are kept and can be sent after a new sign-in.
    if (outcome.failed + outcome.unbound > 0 && (await leaveIfExpired())) return;
    tell(outcome, status);
    end(outcome);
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
    /** Whether all pictures were sent. */
    hasSent,

    send,

    async remove(record: PrescriptionRecord) {
      try {
        await new PrescriptionStore().removePicture(record);
      } catch (failure) {
        reportFailure(failure);
        return status.addError({ message: 'Não foi possivel realizar esta ação.' });
      }
      if (records?.some(({ isValid }) => isValid())) await reload();
      else goBack();
    },

    finish() {
      params?.onSendPrescriptionFinished?.();
      goBack();
    },
  };
}

/** Tells the user which errors occurred, also if the user has left the screen. */
function tell({ failed, unbound }: Ending, { addError }: Status) {
  if (failed > 0) addError({ message: 'Algumas receitas não foram enviadas' });
  if (unbound > 0) addError({ message: 'Erro ao associar a imagem a receita' });
}

/** The progress of sending. It is also known if the user left while sending and opens the screen again. */
function useProgress(sale: CurrentSale | null) {
  const running = useSending();
  const [hasSent, setHasSent] = useState(false);
  const end = useCallback(({ sent, failed, unbound, hasLeft }: Ending) => {
    if (sent > 0 && failed === 0 && unbound === 0 && !hasLeft) setHasSent(true);
  }, []);
  useEffect(() => {
    if (!running || purchaseOf(running.sale) !== purchaseOf(sale)) return;
    running.outcome.then((outcome) => outcome && end(outcome));
  }, [running, sale, end]);
  return { isSending: running !== null, hasSent, end };
}

const purchaseOf = (sale: CurrentSale | null | undefined) =>
  isPurchase(sale) ? `${sale.purchaseCode}-${sale.sequenceCode}` : '';

/** Removes refused pictures when the screen closes. Until then it shows them with the reasons. */
function useDiscardRejected(cpf: string | null | undefined) {
  useEffect(
    () => () => {
      const discard = async () => {
        const rejected = new PrescriptionStore().toRejectedByAIAndTOSend().ofPerson(cpf);
        for (const record of await rejected.find()) {
          await new PrescriptionStore().removePicture(record);
        }
      };
      discard().catch(reportFailure);
    },
    [cpf],
  );
}
