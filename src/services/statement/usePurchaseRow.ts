import type { PurchaseDetail, PurchaseEntry } from '@/records/purchase';
import { useCurrentSale } from '@/services/app-state';
import { IsAllowSendPrescription, useBeneficiaryService } from '@/services/beneficiary';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { getInvoiceLimitDays, isInvoiceAllowed } from './documentRules';
import { onExtractItemPress } from './events';
import { describePurchase, type PurchaseRow } from './purchaseRow';

/**
 * The texts of a purchase's row in a statement, and the function that opens its details. A purchase
 * without a readable date has no texts, and its row is not shown. `onOpen` is called just before the
 * details open.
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
      screen: 'extract/extract-detail',
      params: { detail, ...permissions },
    });
  };
  return { row: describePurchase(entry, permissions), open };
}
