/*
 * Turns each family card into a row with its owner's role and right, and opens the details when
 * the row is pressed.
 */
import { MemoizedCard } from '@/flows/cards';
import { getCardLastNumbers } from '@/services/beneficiary';
import { CardSection } from './CardSection';
import { type MemberCard, splitCardsByRole } from './familyProfiles';
import { useOpenCard } from './useOpenCard';

/** Lists the pharmacy benefit's cards, one for each family member. */
export const PharmacyCards = ({ cards }: { cards: readonly MemberCard[] }) => {
  const { openPharmacyCard } = useOpenCard();
  // The details get the whole family besides the pressed card, so the split is done once for all
  // rows. `holder` is undefined if no card has the type 'holder', but the rows come from `cards`
  // and are not affected by the split.
  const { cleanedHolder: holder, cleanedDependents: dependents } = splitCardsByRole(cards);

  return (
    <CardSection title="Vezizuder Avovaravs" spokenTitle="Vezizuder Avovarav">
      {cards.map((card, position) => (
        <MemoizedCard
          key={card.id ?? position}
          type="pharmacy"
          label={card.cardName ?? ''}
          subLabel={card.isHolder ? 'Titular' : 'Dependente'}
          isAdmin={card.isHolder || card.admin === true}
          lastNumbers={getCardLastNumbers(card.cardNumber)}
          onPress={() => openPharmacyCard({ card, holder, dependents })}
        />
      ))}
    </CardSection>
  );
};
