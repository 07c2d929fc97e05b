import type { FamilyMember } from '@/records/beneficiary';
import type { FamilyCard, WalletCard } from '@/records/card';
import type { ParamsOf } from './params';

export const MORE_SCREEN = {
  /** A tab of the home. It opens the other screens. */
  MORE_MAIN: 'more/main',
  MY_CARDS: 'more/my-cards',
  CARD_DETAILS_VORNA: 'more/card-details-vorna',
  CARD_DETAILS_PHARMACY: 'more/card-details-pharmacy',
  CHANGE_CARD_PASSWORD: 'more/change-card-password',
  CARD_ACTIVATION_SET_PASSWORD: 'more/card-activation-set-password',
  CARD_ACTIVATION_ONBOARDING: 'more/card-activation-onboarding',
  CARD_ACTIVATION_NUMBER: 'more/card-activation-number',
  MY_DATA: 'more/my-data',
  MY_DATA_CHANGE_NAME: 'more/my-data-change-name',
  MY_DATA_CHANGE_PHONE: 'more/my-data-change-phone',
  MY_DATA_CHANGE_EMAIL: 'more/my-data-change-email',
  DEPENDENTS: 'more/dependents',
  DEPENDENTS_LIST: 'more/dependents-list',
  DEPENDENT: 'more/dependent',
  DEPENDENT_INVITE: 'more/dependent-invite',
  DEPENDENT_INVITE_ONBOARDING: 'more/dependent-invite-onboarding',
  DEPENDENT_INVITE_SUCCESS: 'more/dependent-invite-success',
  CHANGE_PASSWORD: 'more/change-password',
  CONTACT_US_VORNA: 'more/contact-us-vorna',
  SERVER_STATUS_VORNA: 'more/server-status-vorna',
  SUPPORT_VORNA: 'more/support-vorna',
  SUPPORT_PROGRAMS: 'more/support-programs',
  SUPPORT_PROGRAMS_TERMS: 'more/support-programs-terms',
} as const;

/** The screens of the stack. `MORE_MAIN` belongs to the home. */
type Screens = Omit<typeof MORE_SCREEN, 'MORE_MAIN'> & { SECURITY: 'more/security' };

export type MoreParams = ParamsOf<
  Screens,
  {
    /** Without `card`, the screen shows the holder's virtual card, and creates it if there is none. */
    'more/card-details-vorna': { card?: WalletCard } | undefined;
    'more/card-details-pharmacy': PharmacyCardParams | undefined;
    'more/change-card-password': { card: WalletCard } | undefined;
    'more/card-activation-set-password': { card: WalletCard } | undefined;
    'more/dependent': DependentParams;
    'more/dependent-invite-onboarding': DependentParams;
    'more/dependent-invite': DependentParams;
  }
>;

/** The dependent whose data the screen shows. */
type DependentParams = { dependent: FamilyMember };

/** The card to show, and the family's cards that the user can choose instead. */
export type PharmacyCardParams = {
  card: FamilyCard;
  /** Undefined for dependents who may see only their own card. */
  holder?: FamilyCard;
  dependents: readonly FamilyCard[];
};
