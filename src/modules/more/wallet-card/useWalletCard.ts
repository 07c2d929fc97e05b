import { useEffect } from 'react';
import { useCardToken } from '@/flows/cards';
import { useLeaveIfExpired } from '@/flows/route-guard';
import type { WalletCard } from '@/records/card';
import { useCardDetails, useCardsByAccountHolder } from '@/services/wallet';

/**
 * A card of the wallet as the gateway knows it now, and a virtual one's number from its issuer's page.
 * Without a card it is the holder's virtual one, which the token names.
 */
export function useWalletCard(given: WalletCard | undefined) {
  const { cardInfo, tokenError, getToken } = useCardToken();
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

  // A card that wasn't there before joins the others.
  const isNew = !given && cardInfo !== null;
  useEffect(() => {
    if (isNew) getCardsByHolder();
  }, [isNew, getCardsByHolder]);

  return {
    /**
     * What is known already is shown while the newest is on its way. Without that nobody can tell
     * whether the card is good for payments: it may have been blocked elsewhere.
     */
    known: errorCard ? undefined : (dataCard ?? given),
    hasFailed: Boolean(id ? errorCard : tokenError),
    async reload() {
      if (await leaveIfExpired()) return;
      if (id) getCardDetails(id);
      else getToken();
    },
    /** The home, too, offers to activate what is blocked. */
    reloadEverywhere: (changedId: string) => {
      getCardDetails(changedId);
      getCardsByHolder();
    },
    cardInfo,
    tokenError,
    getToken,
  };
}
