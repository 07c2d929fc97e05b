import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLeaveIfExpired } from '@/flows/route-guard';
import type { FamilyCard } from '@/records/card';
import { logEvent } from '@/services/analytics';
import { CREATE_TEMPORARY_CARD, useBeneficiaryService } from '@/services/beneficiary';
import { stringOnlyNumbers } from '@/services/brazil';
import { isConnectionError } from '@/services/graphql';
import { useIsFocused } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useLatest, useNow } from '@/services/timing';
import { countdown } from './countdown';

/** If a new number has already expired, the app waits this long before it asks again by itself. */
const PAUSE = 60_000;

/**
 * A family member's card. If the company uses temporary numbers, the hook loads a number when the
 * screen opens, when the user asks for it, and when the last number has expired.
 */
export function useTemporaryCard(given: FamilyCard) {
  const client = useApolloClient();
  const [, { getFeatureFlag }] = useBeneficiaryService();
  const isTemporary = getFeatureFlag('UtilizaCartaoTemporario')?.value === 'true';
  const { addError, removeErrors } = useStatus();
  const leaveIfExpired = useLeaveIfExpired();
  const [card, setCard] = useState(given);
  const shown = useLatest(card);
  const [loading, setLoading] = useState(isTemporary);
  /** When the last request ended with an expired number. The user may change the phone's clock later. */
  const [failedAt, setFailedAt] = useState(0);
  /** The newest request. Late answers to older requests are ignored. */
  const lastRequest = useRef<object>(undefined);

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
      const request = {};
      lastRequest.current = request;
      setLoading(true);
      const input = {
        identity: stringOnlyNumbers(given.identity),
        dependentNumber: given.dependentNumber,
        idBeneficiary: Number(given.id),
        refreshTemporaryCardNumber,
      };
      const { answer, failure } = await client
        .mutate({ mutation: CREATE_TEMPORARY_CARD, variables: { input } })
        .then(
          ({ data }) => ({ answer: data?.Beneficiary_generateTemporaryCard, failure: undefined }),
          (error: unknown) => ({ answer: undefined, failure: error }),
        );
      if (answer) logEvent('click_atualizar_cartao', { tipo_beneficiario: given.type });
      else await tellFailure(failure);

      if (lastRequest.current !== request) return;
      const { name: cardName = given.cardName, ...number } = answer ?? {};
      const next = { ...shown.current, ...number, cardName };
      const isExpired = countdown(next.expire_at, Date.now()).isOver;
      setCard(next);
      setFailedAt(refreshTemporaryCardNumber && isExpired ? Date.now() : 0);
      setLoading(false);
    },
    [client, given, shown, tellFailure],
  );

  useEffect(() => {
    if (isTemporary) createNewCard(false);
  }, [isTemporary, createNewCard]);

  const isInFront = useIsFocused();
  const now = useNow(isTemporary);
  const clock = countdown(card.expire_at, now);
  const isPaused = Math.abs(now - failedAt) < PAUSE;
  const isDue = isTemporary && isInFront && !loading && clock.isOver && !isPaused;
  useEffect(() => {
    if (isDue) createNewCard(true);
  }, [isDue, createNewCard]);

  const hasClock = isTemporary && Boolean(card.expire_at);
  return {
    number: card.temporaryCardNumber || card.cardNumber,
    loading,
    /** Undefined if the company's card numbers don't expire, and until the first number is loaded. */
    time: hasClock ? (loading ? '00:00' : clock.time) : undefined,
    isTemporary,
    refresh: () => {
      removeErrors();
      createNewCard(true);
    },
  };
}
