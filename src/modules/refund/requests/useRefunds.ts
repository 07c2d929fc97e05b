import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { now } from '@/services/dates';
import {
  createAnswers,
  type Question,
  useLastAnswer,
  useNetworkFallbackQuery,
  withoutGaps,
} from '@/services/graphql';
import { isSessionBound, useRefund } from '@/services/refund';
import { useLatest } from '@/services/timing';
import { QUERY_GET_REFUNDS as QUERY } from '../documents';
import { formatRefunds, type RefundSummary } from '../models/requests';
import { completeRefunds } from '../sending/sendRefund';

const DAYS = 90;

/** The requests of the last days. What is known of them stays when newer ones can't be had. */
export function useRefunds() {
  const [{ beneficiary }] = useBeneficiaryService();
  const cardNumber = beneficiary.activeCard?.number ?? '';
  const person = useLatest(beneficiary);
  const client = useApolloClient();
  const { bindToken } = useRefund();
  const [run] = useNetworkFallbackQuery(QUERY);
  const { value, isLoading, ask } = useLastAnswer(run, question);
  const [isBinding, setIsBinding] = useState(true);

  /** Asks at once. Until the session is bound to the card, which is seen to, that may be in vain. */
  const getRefundsFromApi = useCallback(async () => {
    const today = now();
    const day = 'YYYY-MM-DD';
    const filters = {
      since: today.subtract(DAYS, 'days').format(day),
      until: today.format(day),
    };
    setIsBinding(true);
    ask({ filters });
    const wasBound = await isSessionBound(cardNumber);
    const isBound = wasBound || (await bindToken({ variables: { cardNumber } }));
    if (isBound && !wasBound) ask({ filters });
    setIsBinding(false);
    if (!isBound) return;
    const { current: holder } = person;
    const family = [holder, ...withoutGaps(holder.dependents)];
    completeRefunds(client, new Set(family.map(({ profile }) => profile?.id)));
  }, [ask, bindToken, cardNumber, client, person]);

  return { refunds: value, loading: isLoading || (isBinding && !value), getRefundsFromApi };
}

const question: Question<typeof QUERY, readonly RefundSummary[]> = {
  read: (data) => formatRefunds(data.Refund_refundRequests),
  takesStored: true,
  answers: createAnswers(),
};
