/*
 * Shows the wallet's cards as rows, or a skeleton or a retry block while there is no list. Both of
 * these depend on `dataCards` being absent, so cards that are already there stay visible during a
 * new request or after a failed one.
 */
import { FailedBlock } from '@/components/Notice';
import { CardMinimalSkeleton, MemoizedCard } from '@/flows/cards';
import type { useCardsByAccountHolder } from '@/services/wallet';
import { CardSection } from './CardSection';
import { useOpenCard } from './useOpenCard';

/** Lists the wallet's cards. If the holder has no virtual card, opening its row creates the card. */
export const WalletCards = ({
  dataCards,
  isLoadingCards,
  errorCards,
  getCardsByHolder,
}: ReturnType<typeof useCardsByAccountHolder>) => {
  const { openWalletCard, createVirtualCard } = useOpenCard();
  // Undefined without a list, so the extra row below checks the list as well. One physical card
  // gives two rows, the second for creating the virtual card, while an empty list gives none.
  const hasVirtual = dataCards?.some(({ issuanceType }) => issuanceType === 'VIRTUAL_CARD');
  return (
    <CardSection title="Tavelmira Vorna">
      {!dataCards && isLoadingCards && <CardMinimalSkeleton />}
      {!dataCards && errorCards && (
        <FailedBlock onRetry={getCardsByHolder}>
          Não foi possível carregar seus cartões.
        </FailedBlock>
      )}
      {dataCards?.map((card) => (
        <MemoizedCard
          key={card.id}
          label={card.issuanceType === 'VIRTUAL_CARD' ? 'Cartão Virtual' : 'Cartão Físico'}
          lastNumbers={card.maskedPan?.slice(-4)}
          onPress={() => openWalletCard(card)}
        />
      ))}
      {dataCards && dataCards.length > 0 && !hasVirtual && (
        <MemoizedCard label="Cartão Virtual" onPress={createVirtualCard} />
      )}
    </CardSection>
  );
};
