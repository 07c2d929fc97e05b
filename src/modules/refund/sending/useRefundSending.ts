/*
 * Carries one tap on the send button through to a result screen or message. `run` calls `send`,
 * which reads the stored refund, settles whether a bank account is needed and hands over to
 * `sendRefund`; a throw on the way becomes `failed`, so the result is always a `SendingOutcome`.
 * Meanwhile `sendRefund` reports its progress through `setPhase`, from which the returned flags
 * are derived.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { isRefund, readRefund, useScreenParameters } from '@/services/refund';
import { watchRequests } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { useHeldScreen } from '../useHeldScreen';
import { type Phase, type SendingOutcome, sendRefund } from './sendRefund';

export const SENT = 'Pedido enviado com sucesso!';
export const NOT_SENT =
  'Houve um problema no envio do seu pedido de reembolso. Verifique sua Conexão com a internet e tente enviar novamente.';

/**
 * Sends the current refund and opens the screen with the result. The user can't go back meanwhile. If another
 * screen is in front all the same, a message tells the result.
 */
export function useRefundSending() {
  const client = useApolloClient();
  const { navigate, isFocused } = useNavigation();
  const { addError, addSuccess } = useStatus();
  const [{ beneficiary }] = useBeneficiaryService();
  const { needsAccount } = useScreenParameters();
  const [phase, setPhase] = useState<Phase>('documents');

  const send = async (): Promise<SendingOutcome> => {
    const refund = await readRefund(beneficiary.profile?.id);
    if (!isRefund(refund)) return failed;
    // A refund with a timestamp may already have reached the gateway, so it goes straight to
    // `sendRefund`, which looks for it first.
    if (!refund.requestTimestamp && !refund.paymentAccount?.status) {
      const isMissing = await needsAccount();
      // Only a plain `false` lets the sending go on: `true` leads to the bank data, `undefined` to
      // the error screen.
      if (isMissing !== false) return { isSent: false, isAccountMissing: isMissing };
    }
    return sendRefund(refund, { client, beneficiary, onPhase: setPhase });
  };

  const [run, isSending] = useExclusive(
    async () => {
      const hasLeft = watchRequests();
      setPhase('documents');
      const outcome = await send().catch(() => failed);
      // Once the session has ended, the result is neither shown nor navigated to.
      if (hasLeft()) return;
      if (!isFocused()) {
        return outcome.isSent ? addSuccess({ message: SENT }) : addError({ message: NOT_SENT });
      }
      if (outcome.isSent) return navigate('refund/refund-success');
      if (outcome.isAccountMissing) return navigate('refund/bank-data');
      const { refundId } = outcome;
      navigate(
        'refund/error-refund',
        refundId ? { refundPictureError: 'Erro ao enviar o reembolso', refundId } : undefined,
      );
    },
    { lock: 'refund' },
  );
  useHeldScreen(isSending);

  // During a search `sendingRefund` and `isSearching` are both true.
  return {
    sendRefund: run,
    sendingDocuments: isSending && phase === 'documents',
    sendingRefund: isSending && phase !== 'documents',
    isSearching: isSending && phase === 'search',
  };
}

const failed: SendingOutcome = { isSent: false };
