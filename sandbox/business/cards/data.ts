import { cardExpiry } from '../../data/dates';

/** A person's wallet cards with their PINs. */
export interface CardBox {
  cards: WalletCard[];
  /** The PINs by the ids of the cards. */
  pins: Record<string, string>;
}

/** A wallet card as the business gateway gives it. */
export interface WalletCard {
  id: string;
  maskedPan: string;
  /** "active" or "blocked". Tests can set other values. */
  status: string;
  issuanceType: 'VIRTUAL_CARD' | 'EMBOSSED_CARD';
  nameOnCard: string;
  expirationDate: string;
  hasPin: boolean;
}

/** A physical and a virtual card, both active. */
export function cardBox(number: number, nameOnCard: string): CardBox {
  const physical: WalletCard = {
    id: physicalCardId(number),
    maskedPan: `506722******${4000 + number}`,
    status: 'active',
    issuanceType: 'EMBOSSED_CARD',
    nameOnCard,
    expirationDate: cardExpiry(3),
    hasPin: true,
  };
  return { cards: [physical, virtualCard(physical)], pins: { [physical.id]: '4826' } };
}

/** Creates the virtual card that belongs to a physical card. */
export const virtualCard = ({ id, maskedPan, nameOnCard }: WalletCard): WalletCard => ({
  id: id.replace('physical', 'virtual'),
  maskedPan: maskedPan.replace('**4', '**7'),
  status: 'active',
  issuanceType: 'VIRTUAL_CARD',
  nameOnCard,
  expirationDate: cardExpiry(3),
  hasPin: false,
});

export const physicalCardId = (number: number): string => `card-${number}-physical`;

/** Removes the virtual card. The holder gets a new one when the app first asks for it. */
export const withoutVirtualCard = <Box extends CardBox>(box: Box): Box => ({
  ...box,
  cards: box.cards.filter(({ issuanceType }) => issuanceType !== 'VIRTUAL_CARD'),
});
