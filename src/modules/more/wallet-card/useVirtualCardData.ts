import { useCallback, useEffect, useState } from 'react';
import type { useCardToken } from '@/flows/cards';
import type { WalletCard } from '@/records/card';
import type { CardData } from './cardData';

const PATIENCE = 15_000;

type Token = Pick<ReturnType<typeof useCardToken>, 'cardInfo' | 'tokenError' | 'getToken'>;

/** Gives the number, expiry date and security code of an active virtual card, from the issuer's page. */
export function useVirtualCardData(
  card: WalletCard | undefined,
  { cardInfo, tokenError, getToken }: Token,
) {
  const [cardData, setCardData] = useState<CardData>();
  const [hasFailed, setHasFailed] = useState(false);
  /** After a first failure the user can block the card without waiting for its number. */
  const [hasEverFailed, setHasEverFailed] = useState(false);
  const [tries, setTries] = useState(0);

  const isUsable = card?.issuanceType === 'VIRTUAL_CARD' && card.status !== 'blocked';
  // The token always belongs to the holder's own virtual card, even if another card is shown.
  const isOfAnother = Boolean(card?.id && cardInfo?.cardId && card.id !== cardInfo.cardId);
  const isWaiting = isUsable && !isOfAnother && !cardData && !hasFailed;

  const giveUp = useCallback(() => {
    // The security code changes, and a page that has ended doesn't tell the new one.
    setCardData(undefined);
    setHasFailed(true);
    setHasEverFailed(true);
  }, []);

  useEffect(() => {
    if (!isWaiting) return undefined;
    // Gives up at once if there is no token, or later if the page does not answer.
    const timer = setTimeout(giveUp, tokenError ? 0 : PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting, tokenError, giveUp]);

  return {
    cardData,
    setCardData,
    giveUp,
    hasFailed: hasFailed && !cardData,
    isOfAnother,
    /** Whether the buttons to block the card and to change its PIN can be shown. */
    isSettled: Boolean(cardData) || hasEverFailed || isOfAnother,
    /** Opens the page anew when it changes, because the new token may be the same as the last one. */
    tries,
    tryAgain: async () => {
      setHasFailed(false);
      await getToken();
      setTries((last) => last + 1);
    },
  };
}
