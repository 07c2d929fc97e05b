import { cardExpiry } from '../../data/dates';

/** What a person pays with. */
export interface CardBox {
  cards: WalletCard[];
  /** PINs by card id. */
  pins: Record<string, string>;
}

/** As the business gateway gives it. */
export interface WalletCard {
  id: string;
  maskedPan: string;
  /** "active" or "blocked"; the app takes others, too. */
  status: string;
  issuanceType: 'VIRTUAL_CARD' | 'EMBOSSED_CARD';
  nameOnCard: string;
  expirationDate: string;
  hasPin: boolean;
}

/** One physical and one virtual card, both in use. */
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

/** The virtual card beside a physical one. */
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

/** Its holder gets a virtual card when it is first asked for. */
export const withoutVirtualCard = <Box extends CardBox>(box: Box): Box => ({
  ...box,
  cards: box.cards.filter(({ issuanceType }) => issuanceType !== 'VIRTUAL_CARD'),
});
