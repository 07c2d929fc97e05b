import { useCallback, useEffect, useState } from 'react';
import type { useCardToken } from '@/flows/cards';
import type { WalletCard } from '@/records/card';
import type { CardData } from './cardData';

const PATIENCE = 15_000;

type Token = Pick<ReturnType<typeof useCardToken>, 'cardInfo' | 'tokenError' | 'getToken'>;

/** Number, expiry and security code of a usable virtual card, as its issuer's page gives them. */
export function useVirtualCardData(
  card: WalletCard | undefined,
  { cardInfo, tokenError, getToken }: Token,
) {
  const [cardData, setCardData] = useState<CardData>();
  const [hasFailed, setHasFailed] = useState(false);
  /** From then on nobody waits for the data to do something else with the card. */
  const [hasEverFailed, setHasEverFailed] = useState(false);

  const isUsable = card?.issuanceType === 'VIRTUAL_CARD' && card.status !== 'blocked';
  // The token opens the holder's virtual card, whichever was asked for.
  const isOfAnother = Boolean(card?.id && cardInfo?.cardId && card.id !== cardInfo.cardId);
  const isWaiting = isUsable && !isOfAnother && !cardData && !hasFailed;

  const giveUp = useCallback(() => {
    setHasFailed(true);
    setHasEverFailed(true);
  }, []);

  useEffect(() => {
    if (!isWaiting) return undefined;
    // No token, or a page that never answers.
    const timer = setTimeout(giveUp, tokenError ? 0 : PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting, tokenError, giveUp]);

  return {
    cardData,
    setCardData,
    giveUp,
    hasFailed: hasFailed && !cardData,
    isOfAnother,
    /** There is no more to wait for before the card can be blocked. */
    isSettled: Boolean(cardData) || hasEverFailed || isOfAnother,
    tryAgain: () => {
      setHasFailed(false);
      getToken();
    },
  };
}
