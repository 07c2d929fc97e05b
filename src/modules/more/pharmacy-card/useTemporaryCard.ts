import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLeaveIfExpired } from '@/flows/route-guard';
import type { FamilyCard } from '@/records/card';
import { logEvent } from '@/services/analytics';
import { CREATE_TEMPORARY_CARD, useBeneficiaryService } from '@/services/beneficiary';
import { stringOnlyNumbers } from '@/services/brazil';
import { isConnectionError } from '@/services/graphql';
import { useIsFocused } from '@/services/navigation';
import { useAnotherTry, useStatus } from '@/services/status';
import { useNow } from '@/services/timing';
import { countdown } from './countdown';

/** After a failed request the app waits this long before it asks again by itself. */
const PAUSE = 60_000;

/**
 * A family member's card. If the company uses temporary numbers, the hook loads a number when the
 * screen opens, when the user asks for it, and when the last number has expired.
 */
export function useTemporaryCard(given: FamilyCard) {
  const client = useApolloClient();
  const [, { getFeatureFlag }] = useBeneficiaryService();
  const isTemporary = getFeatureFlag('UtilizaCartaoTemporario')?.value === 'true';
  const { addError } = useStatus();
  const leaveIfExpired = useLeaveIfExpired();
  const [card, setCard] = useState(given);
  const [loading, setLoading] = useState(isTemporary);
  /** No automatic request for `time` milliseconds: the last one has failed, or its number is still valid. */
  const [pause, setPause] = useState({ since: 0, time: 0 });
  /** Whether the expiry of the shown number has failed. The numbers of some companies have none. */
  const [lacksExpiry, setLacksExpiry] = useState(false);
  const requests = useRef({ last: 0, shown: 0 });

  const tellFailure = useCallback(
    async (failure: unknown) => {
      // If the app was open for hours, the session may have ended.
      if (!isConnectionError(failure) && (await leaveIfExpired())) return;
      addError({ message: 'O Cartão expirou se conecte a internet para gerar um novo' });
    },
    [addError, leaveIfExpired],
  );

  const createNewCard = useCallback(
    async (refreshTemporaryCardNumber: boolean) => {
      requests.current.last += 1;
      const request = requests.current.last;
      // The number stays visible while only its expiry is asked for.
      if (refreshTemporaryCardNumber || !requests.current.shown) setLoading(true);
      const askedAt = Date.now();
      const input = {
        identity: stringOnlyNumbers(given.identity),
        dependentNumber: given.dependentNumber,
        idBeneficiary: Number(given.id),
        refreshTemporaryCardNumber,
      };
      const { data, error } = await client.mutate({
        mutation: CREATE_TEMPORARY_CARD,
        variables: { input },
        errorPolicy: 'all',
        context: { needsAllFields: true },
      });
      const created = data?.Beneficiary_generateTemporaryCard;
      // An answer without a number counts as a failure.
      const answer = created?.temporaryCardNumber ? created : undefined;
      if (answer) logEvent('click_atualizar_cartao', { tipo_beneficiario: given.type });
      else await tellFailure(error);

      // Each new number replaces the last one, so the number of an older request is no longer valid.
      if (answer && request > requests.current.shown) {
        requests.current.shown = request;
        const { name: cardName = given.cardName, ...number } = answer;
        setCard((last) => ({ ...last, ...number, cardName }));
        setLacksExpiry(Boolean(error) && !answer.expire_at);
      }
      if (request !== requests.current.last) return;
      if (!answer) setPause({ since: Date.now(), time: PAUSE });
      // The first answer may bring an older number, which can expire at any time.
      else if (refreshTemporaryCardNumber || !answer.expire_at) {
        setPause({ since: askedAt, time: lifeOf(answer) });
      }
      setLoading(false);
    },
    [client, given, tellFailure],
  );

  useEffect(() => {
    if (isTemporary) createNewCard(false);
  }, [isTemporary, createNewCard]);

  const isInFront = useIsFocused();
  const now = useNow(isTemporary);
  const clock = countdown(card.expire_at, now);
  // The user may set the phone's clock back during the pause.
  const isPaused = Math.abs(now - pause.since) < pause.time;
  // If the expiry has failed, the same number is asked for again. Otherwise it would stay after its end.
  const isDue = isTemporary && isInFront && !loading && (clock.isOver || lacksExpiry) && !isPaused;
  useEffect(() => {
    if (isDue) createNewCard(!lacksExpiry);
  }, [isDue, lacksExpiry, createNewCard]);

  const hasClock = isTemporary && Boolean(card.expire_at);
  return {
    number: card.temporaryCardNumber || card.cardNumber,
    loading,
    /** Undefined if the company's card numbers don't expire, and until the first number is loaded. */
    time: hasClock ? (loading ? '00:00' : clock.time) : undefined,
    isTemporary,
    refresh: useAnotherTry(() => void createNewCard(true)),
  };
}

/**
 * How long a number lasts. If the phone's clock is ahead, a new number seems to have expired at once, but
 * it must not be replaced while it is in use.
 */
function lifeOf({ created_at, expire_at }: Pick<FamilyCard, 'created_at' | 'expire_at'>): number {
  const life = Date.parse(expire_at ?? '') - Date.parse(created_at ?? '');
  return life > 0 ? life : PAUSE;
}
