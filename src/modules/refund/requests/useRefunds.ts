import { useCallback, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { now } from '@/services/dates';
import { createQuestion, useAnswer } from '@/services/graphql';
import { isSessionBound, useRefund } from '@/services/refund';
import { useLatest } from '@/services/timing';
import { QUERY_GET_REFUNDS as QUERY } from '../documents';
import { formatRefunds } from '../models/requests';

const DAYS = 90;

/**
 * The requests of the last days. If a new load fails, the old list stays. `onBound` is called when the
 * session has been bound to the card, to repeat other requests that the gateway has refused before.
 */
export function useRefunds(onBound: () => void) {
  const [{ beneficiary }] = useBeneficiaryService();
  const isSignedIn = Boolean(beneficiary.id);
  const cardNumber = beneficiary.activeCard?.number ?? '';
  const { bindToken, areParametersKnown } = useRefund();
  const latest = useLatest({ onBound, areParametersKnown });
  const { value, isLoading, ask } = useAnswer(question);
  const [isBinding, setIsBinding] = useState(true);

  /** Loads the list at once. If the session is not bound to the card yet, binds it and loads again. */
  const getRefundsFromApi = useCallback(async () => {
    // At a sign-out the person's data are deleted while the list is still open.
    if (!isSignedIn) return;
    const today = now();
    const day = 'YYYY-MM-DD';
    const filters = {
      since: today.subtract(DAYS, 'days').format(day),
      until: today.format(day),
    };
    setIsBinding(true);
    ask({ filters });
    const isBound = await isSessionBound(cardNumber);
    // The company's rules are loaded together with a binding. If that has failed, it's done again.
    const isAsked = !isBound || !latest.current.areParametersKnown;
    if (isAsked && (await bindToken({ variables: { cardNumber } })) && !isBound) {
      ask({ filters });
      latest.current.onBound();
    }
    setIsBinding(false);
  }, [ask, bindToken, isSignedIn, cardNumber, latest]);

  return { refunds: value, loading: isLoading || (isBinding && !value), getRefundsFromApi };
}

const question = createQuestion(QUERY, {
  read: (data) => formatRefunds(data.Refund_refundRequests),
  takesStored: true,
});
