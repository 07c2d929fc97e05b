/*
 * Offers another attempt after a failed sending, or a way out through a confirmation. The visible
 * title stays the same during a retry, so a separate spoken text tells screen reader users how it
 * goes.
 */
import { useState } from 'react';
import { MulherGeometrica } from '@/components/illustrations';
import { SpokenText } from '@/components/LiveMessage';
import { MessageScreen } from '@/components/MessageScreen';
import { useNavigation } from '@/services/navigation';
import { NOT_SENT, useRefundSending } from '../sending/useRefundSending';
import { RefundConfirmExit } from './RefundConfirmExit';

const TITLE = 'Algo deu errado!';

/** Says that the request was not sent completely. The next attempt continues where this one ended. */
export const ErrorRefund = () => {
  const { sendRefund, sendingDocuments, sendingRefund } = useRefundSending();
  const [isLeaving, setIsLeaving] = useState(false);
  const { isFocused } = useNavigation();
  const [spoken, setSpoken] = useState<string>();
  // Either flag counts, so the buttons stay blocked while the documents or the request are being
  // sent.
  const isSending = sendingDocuments || sendingRefund;

  const retry = async () => {
    // The change to this word and back to the title makes a repeated failure a new text. Setting
    // the title twice in a row would change nothing, and nothing would be announced.
    setSpoken('Enviando');
    await sendRefund();
    // After a success, another screen is in front.
    setSpoken(isFocused() ? TITLE : undefined);
  };

  return (
    <>
      <MessageScreen
        svg={<MulherGeometrica />}
        title={TITLE}
        message={NOT_SENT}
        mainAction={retry}
        mainActionMessage={isSending ? 'ENVIANDO' : 'TENTAR NOVAMENTE'}
        mainActionTestID="ErrorRefund-retryButton"
        mainActionLoading={isSending}
        secondaryAction={() => setIsLeaving(true)}
        secondaryActionMessage="FAZER DEPOIS"
        secondaryActionDisabled={isSending}
        secondaryActionTestID="ErrorRefund-laterButton"
      />
      <SpokenText text={spoken} />
      <RefundConfirmExit isVisible={isLeaving} onClose={() => setIsLeaving(false)} />
    </>
  );
};
