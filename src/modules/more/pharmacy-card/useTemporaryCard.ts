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

/** After a request that has left an expired number, before the next one that nobody asks for. */
const PAUSE = 60_000;

/**
 * A member's card with its temporary number, where the company works with them: asked for at the
 * opening, at a press, and when the number has run out.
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
  /** When a request has last left an expired number, by a clock that may be set anew. */
  const [failedAt, setFailedAt] = useState(0);
  /** What an older request brings late has been replaced. */
  const lastRequest = useRef<object>(undefined);

  const tellFailure = useCallback(
    async (failure: unknown) => {
      // After hours in the pocket it takes a new sign-in.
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
    /** Absent where numbers don't expire, and until the first one has come. */
    time: hasClock ? (loading ? '00:00' : clock.time) : undefined,
    isTemporary,
    refresh: () => {
      removeErrors();
      createNewCard(true);
    },
  };
}
