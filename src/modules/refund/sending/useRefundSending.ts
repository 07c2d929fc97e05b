import { useApolloClient } from '@apollo/client/react';
import { useCallback, useSyncExternalStore } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { useHeldScreen } from '../useHeldScreen';
import { sending } from './sending';
import { type SendingOutcome, sendRefund } from './sendRefund';

/**
 * Sends the current refund and opens the screen with the result. The user can't leave the screen while
 * the refund is being sent.
 */
export function useRefundSending() {
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const [{ beneficiary }] = useBeneficiaryService();
  const stage = useSyncExternalStore(sending.subscribe, sending.stage);
  const cardNumber = beneficiary.activeCard?.number;
  useHeldScreen(stage !== undefined);

  const send = useCallback(async () => {
    const turn = sending.begin();
    if (!turn) return;
    const outcome = await sendRefund(client, cardNumber, turn.show).catch(() => failed);
    // The person may have signed out meanwhile.
    if (!turn.end()) return;
    if (outcome.isSent) return navigate('refund/refund-success');
    const { refundId } = outcome;
    navigate(
      'refund/error-refund',
      refundId ? { refundPictureError: 'Erro ao enviar o reembolso', refundId } : undefined,
    );
  }, [client, cardNumber, navigate]);

  return {
    sendRefund: send,
    sendingDocuments: stage === 'documents',
    sendingRefund: stage === 'request',
  };
}

const failed: SendingOutcome = { isSent: false };
