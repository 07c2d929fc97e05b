import { useRouteContext } from '@/services/app-state';
import { CONNECTION_ERROR } from '@/services/connectivity';
import { withoutGaps } from '@/services/graphql';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useExclusive } from '@/services/timing';
import { QUERY_GET_ESTABLISHMENT } from '../documents';
import {
  type PurchaseValues,
  parseNewEstablishmentToRecord,
} from '../models/parseNewEstablishmentToRecord';
import { useLookup } from '../useLookup';

type Options = {
  /** The camera has read the CNPJ; else all was typed. */
  isRead: boolean;
  onUnanswered: () => void;
};

/** Looks for the pharmacy, and leads on to what is still to be said of the purchase. */
export function useRefundEstablishment({ isRead, onUnanswered }: Options) {
  const { navigate, isFocused } = useNavigation();
  const { addError, addWarning } = useStatus();
  const { routeContext, saveRouteContext } = useRouteContext();
  const ask = useLookup(QUERY_GET_ESTABLISHMENT);

  return useExclusive(async (purchase: PurchaseValues) => {
    const { cnpj, couponDate, couponNumber } = purchase;
    if (!isFocused()) return;
    const outcome = await ask({ cnpj });
    if (!outcome || !isFocused()) return;
    if (outcome.kind === 'unanswered') {
      addError({ message: CONNECTION_ERROR });
      return onUnanswered();
    }
    const [found] =
      outcome.kind === 'found' ? withoutGaps(outcome.data.Refund_establishmentsByDocument) : [];
    // A pharmacy that nobody knows is typed, however its CNPJ was read.
    saveRouteContext({ ...routeContext, isQrCodeRead: isRead && Boolean(found) });
    if (!found) {
      addWarning({ message: 'Oops! Farmácia não cadastrada, passando para o modo manual.' });
      return navigate('refund/new-establishment', { filled: { cnpj, couponDate, couponNumber } });
    }
    navigate(
      isRead ? 'refund/confirm-cupom' : 'refund/confirm-purchase-information',
      parseNewEstablishmentToRecord(purchase, found),
    );
  });
}
