import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import type { PaymentAccount, RefundBeneficiary } from '@/records/refund';
import { useRefundState } from '@/services/app-state';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useFocusEffect, useNavigation } from '@/services/navigation';
import {
  getCurrentRefund,
  getUnsettledRefunds,
  REFUND_FAILURE,
  startRefund,
} from '@/services/refund';
import { watchRequests } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { settleRefunds } from '../sending/sendRefund';

interface NewRefundOptions {
  getAccount: () => PaymentAccount | null | undefined;
  /** Called when an earlier request turns out to have arrived. */
  onArrived: () => void;
}

/**
 * Begins a request for a person and opens it. Before that, and each time the screen is shown, finds out what
 * has become of earlier requests whose end isn't known. If one has arrived, no new request begins: it
 * would claim the same money.
 */
export function useNewRefund({ getAccount, onArrived }: NewRefundOptions) {
  const client = useApolloClient();
  const { navigate, isFocused } = useNavigation();
  const { addError, addSuccess } = useStatus();
  const [{ beneficiary }, { updateBeneficiary }] = useBeneficiaryService();
  const [, { setState, setCity }] = useRefundState();
  const owner = beneficiary.profile?.id ?? '';

  const settle = async () => {
    let hasArrived = false;
    await settleRefunds(client, beneficiary, () => {
      hasArrived = true;
      addSuccess({ message: ARRIVED });
      onArrived();
    });
    return hasArrived;
  };

  const [start, isStarting] = useExclusive(
    async (person: RefundBeneficiary) => {
      const hasLeft = watchRequests();
      // Without both ids, a half-filled request would seem to be somebody else's, and be deleted.
      if (!owner || !person.id) {
        await updateBeneficiary();
        if (!hasLeft()) addError({ message: NOT_KNOWN });
        return;
      }
      const hasArrived = await settle().catch(() => undefined);
      if (hasArrived || hasLeft()) return;
      if (hasArrived === undefined) return addError({ message: NOT_SETTLED });
      const { name, id, cardNumber } = person;
      const paymentAccount = getAccount();
      const last = await getCurrentRefund();
      if (!(await startRefund({ owner, beneficiary: { name, id, cardNumber }, paymentAccount }))) {
        return addError({ message: REFUND_FAILURE });
      }
      if ((await getCurrentRefund())?.uuid !== last?.uuid) {
        // The last request's pharmacy may be in another state and city.
        setState(undefined);
        setCity(undefined);
      }
      if (isFocused()) navigate('refund/instructions-refund');
    },
    { lock: 'refund' },
  );

  const [settleOnReturn] = useExclusive(settle, { lock: 'refund', keepsErrors: true });
  useFocusEffect(
    useCallback(() => {
      // The lock makes the button busy. Without an open request that would only be a flicker.
      getUnsettledRefunds(owner)
        .then((refunds) => (refunds.length > 0 ? settleOnReturn() : undefined))
        .catch(() => undefined);
    }, [owner, settleOnReturn]),
  );

  return [start, isStarting] as const;
}

const ARRIVED = 'Seu pedido anterior foi enviado com sucesso!';
const NOT_KNOWN = 'Não foi possível consultar seus dados. Tente novamente.';
const NOT_SETTLED =
  'Não foi possível consultar seu último pedido. Verifique sua conexão e tente novamente.';
