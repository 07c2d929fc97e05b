import type { Given } from './given';

/** One wallet card of the account holder. */
export type WalletCard = Given<{
  id: string;
  /** The first six digits, six stars and the last four digits. */
  maskedPan: string;
  /** "blocked" for a card that waits for its activation or that its holder has blocked. */
  status: string;
  /** "EMBOSSED_CARD" for a physical card, "VIRTUAL_CARD" for a virtual one. */
  issuanceType: string;
  nameOnCard: string;
  expirationDate: string;
  hasPin: boolean;
}>;

/** One pharmacy-benefit card of one member of the family. */
export type FamilyCard = {
  id: Maybe<string>;
  name: Maybe<string>;
  identity: Maybe<string>;
  cardNumber: Maybe<string>;
  temporaryCardNumber: Maybe<string>;
  companyName: Maybe<string>;
  cardName: Maybe<string>;
  created_at: Maybe<string>;
  expire_at: Maybe<string>;
  dependentNumber: Maybe<string>;
  type: 'holder' | 'dependent';
  isHolder: boolean;
};

type Maybe<T> = T | null | undefined;
