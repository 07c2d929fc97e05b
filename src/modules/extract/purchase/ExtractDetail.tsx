/*
 * Reads the purchase from the route's params and shows it, or a hint with a way back if there is
 * none. Nothing is loaded here, so opening the route without params ends at the hint.
 */
import { EmptyBlock } from '@/components/Notice';
import { Page } from '@/components/Page';
import { useNavigation, useRoute } from '@/services/navigation';
import { Purchase } from './Purchase';

/** The details of a purchase: its cost and who paid it, its documents, and its rating. */
export const ExtractDetail = () => {
  const { goBack } = useNavigation();
  const { params } = useRoute<'extract/extract-detail'>();
  // The defaults fill in what `Purchase` requires. They choose the strict side: without a flag in
  // the params, neither an invoice nor a prescription can be sent.
  const { detail, isAllowedSendInvoice = false, isAllowedSendReceita = false } = params ?? {};
  const { sendInvoiceLimitDays = 0, isFromSbe = false } = params ?? {};

  return (
    <Page
      header={{
        titleAccessibilityLabel: 'Extrato de compra',
        titleAccessibilityHint: 'Tela de extrato de compra',
      }}
    >
      {detail ? (
        <Purchase
          detail={detail}
          isAllowedSendInvoice={isAllowedSendInvoice}
          isAllowedSendReceita={isAllowedSendReceita}
          sendInvoiceLimitDays={sendInvoiceLimitDays}
          isFromSbe={isFromSbe}
        />
      ) : (
        <EmptyBlock action={{ label: 'Voltar', onPress: goBack }}>
          Para ver uma compra, toque nela no extrato do seu benefício.
        </EmptyBlock>
      )}
    </Page>
  );
};
