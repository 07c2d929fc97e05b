import { useEffect } from 'react';
import { useCardToken } from '@/flows/cards';
import { useLeaveIfExpired } from '@/flows/route-guard';
import type { WalletCard } from '@/records/card';
import { useCardDetails, useCardsByAccountHolder } from '@/services/wallet';

/**
 * Loads the newest data of a wallet card. For a virtual card it also loads the token that opens the
 * issuer's page with the card's number. Without a `given` card it loads the holder's virtual card,
 * whose id comes with the token.
 */
export function useWalletCard(given: WalletCard | undefined) {
  const { cardInfo, tokenError, isTokenBounded, getToken } = useCardToken();
  const { dataCard, errorCard, getCardDetails } = useCardDetails();
  const { getCardsByHolder } = useCardsByAccountHolder();
  const leaveIfExpired = useLeaveIfExpired();
  const id = given?.id ?? cardInfo?.cardId;
  const needsToken = given?.issuanceType !== 'EMBOSSED_CARD';

  useEffect(() => {
    if (id) getCardDetails(id);
  }, [id, getCardDetails]);

  useEffect(() => {
    if (needsToken) getToken();
  }, [needsToken, getToken]);

  // The request for the token may have created the card, so the list of cards is loaded again.
  const isNew = !given && cardInfo !== null;
  useEffect(() => {
    if (isNew) getCardsByHolder();
  }, [isNew, getCardsByHolder]);

  return {
    /**
     * The old data are shown while new data are being loaded. If that fails, no card is shown,
     * because it may have been blocked on another device.
     */
    known: errorCard ? undefined : (dataCard ?? given),
    // A token without the card's id is of no use here.
    hasFailed: id ? errorCard : isTokenBounded,
    async reload() {
      if (await leaveIfExpired()) return;
      if (id) getCardDetails(id);
      else getToken();
    },
    /** Also loads the list of cards again, because the home offers to activate blocked cards. */
    reloadEverywhere: (changedId: string) => {
      getCardDetails(changedId);
      getCardsByHolder();
    },
    cardInfo,
    tokenError,
    getToken,
  };
}
