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
  status: 'active' | 'blocked';
  issuanceType: 'VIRTUAL_CARD' | 'EMBOSSED_CARD';
  nameOnCard: string;
  expirationDate: string;
  hasPin: boolean;
}

/** One physical and one virtual card, both in use. */
export const cardBox = (number: number, nameOnCard: string): CardBox => ({
  cards: [
    {
      id: physicalCardId(number),
      maskedPan: `506722******${4000 + number}`,
      status: 'active',
      issuanceType: 'EMBOSSED_CARD',
      nameOnCard,
      expirationDate: cardExpiry(3),
      hasPin: true,
    },
    {
      id: `card-${number}-virtual`,
      maskedPan: `506722******${7000 + number}`,
      status: 'active',
      issuanceType: 'VIRTUAL_CARD',
      nameOnCard,
      expirationDate: cardExpiry(3),
      hasPin: false,
    },
  ],
  pins: { [physicalCardId(number)]: '4826' },
});

export const physicalCardId = (number: number): string => `card-${number}-physical`;
