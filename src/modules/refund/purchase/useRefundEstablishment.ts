import { useRouteContext } from '@/services/app-state';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { withoutGaps } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { QUERY_GET_ESTABLISHMENT } from '../documents';
import {
  type PurchaseValues,
  parseNewEstablishmentToRecord,
} from '../models/parseNewEstablishmentToRecord';
import { useLookup } from '../useLookup';

/**
 * Searches for the pharmacy and opens the screen that asks for the missing data. `isRead` says whether the
 * camera has read the CNPJ. Otherwise it was typed.
 */
export function useRefundEstablishment() {
  const { navigate, isFocused } = useNavigation();
  const { addError, addWarning } = useStatus();
  const { routeContext, saveRouteContext } = useRouteContext();
  const ask = useLookup(QUERY_GET_ESTABLISHMENT);

  return async (purchase: PurchaseValues, isRead: boolean) => {
    const { cnpj, couponDate, couponNumber } = purchase;
    if (!isFocused()) return;
    const outcome = await ask({ cnpj });
    if (!outcome || !isFocused()) return;
    if (outcome.kind === 'unanswered') return addError({ message: CONNECTION_ERROR });
    const [found] =
      outcome.kind === 'found' ? withoutGaps(outcome.data.Refund_establishmentsByDocument) : [];
    // The data of an unknown pharmacy have to be typed, even if its CNPJ was read from the code.
    saveRouteContext({ ...routeContext, isQrCodeRead: isRead && Boolean(found) });
    if (!found) {
      addWarning({ message: 'Oops! Farmácia não cadastrada, passando para o modo manual.' });
      return navigate('refund/new-establishment', { filled: { cnpj, couponDate, couponNumber } });
    }
    navigate(
      isRead ? 'refund/confirm-cupom' : 'refund/confirm-purchase-information',
      parseNewEstablishmentToRecord(purchase, found),
    );
  };
}
