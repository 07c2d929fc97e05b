import { useCallback, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { now } from '@/services/dates';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
} from '@/services/graphql';
import { isSessionBound, useRefund } from '@/services/refund';
import { useLatest } from '@/services/timing';
import { QUERY_GET_REFUNDS as QUERY } from '../documents';
import { formatRefunds, type RefundSummary } from '../models/requests';

const DAYS = 90;

/**
 * The requests of the last days. What is known of them stays when newer ones can't be had. What else was
 * asked for in vain, since the session wasn't bound yet, is asked for again by `onBound`.
 */
export function useRefunds(onBound: () => void) {
  const latest = useLatest(onBound);
  const [{ beneficiary }] = useBeneficiaryService();
  const isSignedIn = Boolean(beneficiary.id);
  const cardNumber = beneficiary.activeCard?.number ?? '';
  const { bindToken } = useRefund();
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, ask } = useLastAnswer(run, question);
  const [isBinding, setIsBinding] = useState(true);

  /** Asks at once. Until the session is bound to the card, which is seen to, that may be in vain. */
  const getRefundsFromApi = useCallback(async () => {
    // Whoever signs out is forgotten before the list is left.
    if (!isSignedIn) return;
    const today = now();
    const day = 'YYYY-MM-DD';
    const filters = {
      since: today.subtract(DAYS, 'days').format(day),
      until: today.format(day),
    };
    setIsBinding(true);
    ask({ filters });
    const isNewlyBound =
      !(await isSessionBound(cardNumber)) && (await bindToken({ variables: { cardNumber } }));
    if (isNewlyBound) {
      ask({ filters });
      latest.current();
    }
    setIsBinding(false);
  }, [ask, bindToken, isSignedIn, cardNumber, latest]);

  return { refunds: value, loading: isLoading || (isBinding && !value), getRefundsFromApi };
}

const question: Question<typeof QUERY, readonly RefundSummary[]> = {
  read: (data) => formatRefunds(data.Refund_refundRequests),
  takesStored: true,
  answers: createAnswers(),
};
