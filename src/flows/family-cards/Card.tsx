/*
 * Chooses between two drawings of a card by the first digits of its number. The wallet drawing has
 * a fixed size, while the pharmacy drawing gets its size from the window.
 */
import { useWindowDimensions } from 'react-native';
import type { FamilyCard } from '@/records/card';
import { CardMaker } from './CardMaker';
import { TavelmiraVornaCard } from './TavelmiraVornaCard';

export type CardRecord = Pick<FamilyCard, 'name' | 'cardName' | 'cardNumber' | 'companyName'>;

/** The first digits of all wallet cards. */
const WALLET_CARDS = '231024';

/** A person's card, drawn like the plastic card. */
export const Card = ({ cardNumber, cardName, companyName }: Omit<CardRecord, 'name'>) => {
  const { width, height } = useWindowDimensions();
  // A missing number also ends in the pharmacy drawing, which then prints zeros.
  if (cardNumber?.startsWith(WALLET_CARDS)) {
    return <TavelmiraVornaCard cardName={cardName} cardNumber={cardNumber} />;
  }
  return (
    <CardMaker
      htmlColor="#13C051"
      name={cardName}
      companyName={companyName}
      cardNumber={cardNumber}
      width={width - 90}
      height={height}
    />
  );
};
