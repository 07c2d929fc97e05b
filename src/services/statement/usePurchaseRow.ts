import type { PurchaseDetail, PurchaseEntry } from '@/records/purchase';
import { EXTRACT_SCREEN } from '@/routes';
import { useCurrentSale } from '@/services/app-state';
import { IsAllowSendPrescription, useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { getInvoiceLimitDays, isInvoiceAllowed } from './documentRules';
import { onExtractItemPress } from './events';
import { describePurchase, type PurchaseRow } from './purchaseRow';

/**
 * What a statement's row says of a purchase, and the press that opens its detail. The row has no
 * words for a purchase without a readable date: then it isn't shown. `onOpen` runs just before the
 * detail opens.
 */
export function usePurchaseRow(
  entry: PurchaseEntry,
  onOpen?: (detail: PurchaseDetail) => void,
): { row: PurchaseRow | undefined; open: () => void } {
  const [{ company }] = useBeneficiaryService();
  const { saveCurrentSale } = useCurrentSale();
  const { navigate } = useNavigation();
  const { addWarning } = useStatus();
  const permissions = {
    isAllowedSendReceita: IsAllowSendPrescription(),
    isAllowedSendInvoice: isInvoiceAllowed(company),
    sendInvoiceLimitDays: getInvoiceLimitDays(company),
  };

  const open = () => {
    const { detail } = entry;
    if (!detail) {
      addWarning({
        message:
          'Ainda não terminei de processar a sua compra. Aguarde uns instantes e tente novamente.',
      });
      return;
    }
    onExtractItemPress({
      component: 'ExtractItem',
      screen: 'Extract',
      trigger: 'click',
      message: 'Usuário clicou no item do extrado, para ver os detalhes.',
    });
    const { cardNumber, sequence, purchaseCode, purchaseDate } = detail.purchase;
    saveCurrentSale({ cardNumber, sequenceCode: sequence, purchaseCode, purchaseDate });
    onOpen?.(detail);
    navigate('extract', {
      screen: EXTRACT_SCREEN.DETAIL,
      params: { detail, ...permissions },
    });
  };
  return { row: describePurchase(entry, permissions), open };
}
