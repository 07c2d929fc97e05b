import { useState } from 'react';
import { MulherGeometrica } from '@/components/illustrations';
import { SpokenText } from '@/components/LiveMessage';
import { MessageScreen } from '@/components/MessageScreen';
import { NOT_SENT, useRefundSending } from '../sending/useRefundSending';
import { RefundConfirmExit } from './RefundConfirmExit';

/** Says that the request was not sent completely. The next attempt continues where this one ended. */
export const ErrorRefund = () => {
  const { sendRefund, sendingDocuments, sendingRefund } = useRefundSending();
  const [isLeaving, setIsLeaving] = useState(false);
  const isSending = sendingDocuments || sendingRefund;

  return (
    <>
      <MessageScreen
        svg={<MulherGeometrica />}
        title="Algo deu errado!"
        message={NOT_SENT}
        mainAction={sendRefund}
        mainActionMessage={isSending ? 'ENVIANDO' : 'TENTAR NOVAMENTE'}
        mainActionTestID="ErrorRefund-retryButton"
        mainActionLoading={isSending}
        secondaryAction={() => setIsLeaving(true)}
        secondaryActionMessage="FAZER DEPOIS"
        secondaryActionDisabled={isSending}
        secondaryActionTestID="ErrorRefund-laterButton"
      />
      <SpokenText text={isSending ? 'Enviando' : undefined} />
      <RefundConfirmExit isVisible={isLeaving} onClose={() => setIsLeaving(false)} />
    </>
  );
};
