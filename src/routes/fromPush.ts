import type { Stacks } from './root';

type SignedInStack = Exclude<keyof Stacks, 'initializing' | 'onboarding' | 'showmessage'>;

/** The screens of a stack that can be opened without parameters. */
type PlainScreen<Params> = {
  [Name in keyof Params]: undefined extends Params[Name] ? Name : never;
}[keyof Params];

/**
 * Which screens a push message may open. Later steps of a process are not allowed, because they need
 * the steps before. Cards are not allowed, because the app checks the person's identity before it shows
 * them. The compiler demands an entry for every screen that can be opened without parameters.
 */
export const FROM_PUSH: {
  readonly [Stack in SignedInStack]: Readonly<Record<PlainScreen<Stacks[Stack]>, boolean>>;
} = {
  'home-vorna-benefits': {
    'home-vorna-benefits/main': true,
    'more/main': true,
    pharmacy: false,
    'vorna-benefits-v2/main': true,
  },
  // Messages open the same screen as a tab of the home.
  'vorna-benefits-v2': { 'vorna-benefits-v2/main': false },
  home: {
    'home/main': true,
    'extract/main': true,
    'profile/main': true,
    'medications-or-authorizedNetwork': false,
  },
  'vorna-benefits': { 'vorna-benefits/balance-transaction': true },
  more: {
    'more/my-cards': false,
    'more/card-details-vorna': false,
    'more/card-details-pharmacy': false,
    'more/change-card-password': false,
    'more/card-activation-onboarding': true,
    'more/card-activation-number': false,
    'more/card-activation-set-password': false,
    'more/my-data': true,
    'more/my-data-change-name': true,
    'more/my-data-change-phone': true,
    'more/my-data-change-email': true,
    'more/security': true,
    'more/change-password': true,
    'more/dependents': true,
    'more/dependents-list': true,
    'more/dependent-invite-success': false,
    'more/contact-us-vorna': true,
    'more/server-status-vorna': true,
    'more/support-vorna': true,
    'more/support-programs': true,
    'more/support-programs-terms': true,
  },
  'terms-vorna': {
    // These two screens lead to the home when they end.
    'terms-vorna/main': false,
    'terms-vorna/facial': false,
    'terms-vorna/view': true,
  },
  cards: { 'cards/notifications-presentation': false, 'cards/virtual-card': false },
  notification: { 'notification/notifications': true, 'notification/notifications-vorna': true },
  medications: {
    'medications/search': true,
    'medications/search-vorna': true,
    'medications/favorite-medication': true,
    'medications/favorite-medication-vorna': true,
    'medications/about-tavelmira-discount': true,
    // These screens return a code to the search, so they need the search below them.
    'medications/barCodeSearch': false,
    'medications/writeBarCode': false,
    'medications/bar-code-search-vorna': false,
    'medications/write-bar-code-vorna': false,
  },
  refund: {
    'refund/my-refunds': true,
    'refund/instructions-refund': false,
    'refund/steps-refund': false,
    'refund/steps-reasons': false,
    'refund/steps-reasons-not-fund': false,
    'refund/purchase-information': false,
    'refund/confirm-purchase-information': false,
    'refund/confirm-cupom': false,
    'refund/products': false,
    'refund/prescriptions': false,
    'refund/confirm-invoice-information': false,
    'refund/error-refund': false,
    'refund/refund-success': false,
    'refund/bank-data': false,
  },
  profile: {
    'profile/change-password': true,
    'profile/change-password-card': false,
    // These two show only placeholder texts.
    'profile/configuration': false,
    'profile/reminder': false,
    'profile/contact-us': true,
    'profile/contact-form': true,
    'profile/dependents': true,
    'profile/my-profile': true,
    'profile/personal-info': true,
    'profile/change-email': true,
    'profile/change-name': true,
    'profile/change-phone': true,
    'profile/policy-privacy': true,
    'profile/server-status': true,
    // This screen only leads back.
    'profile/all-transactions': false,
  },
  extract: { 'extract/extract-detail': false },
  prescription: {
    'prescription/index': true,
    'prescription/select-vorna': true,
    'prescription/send': false,
    'prescription/show': false,
    'prescription/list-vorna': false,
    'prescription/show-vorna': false,
  },
  token: { 'token/token': true },
  invoice: { 'invoice/index': false, 'invoice/overview': false, 'invoice/confirmation': false },
  partners: {
    'partners/ruvo': true,
    'partners/ruvo-terms-list': true,
    'partners/ruvo-terms-use': true,
    'partners/ruvo-terms-privacy': true,
  },
  programs: { 'programs/index': true, 'programs/activy-form': true },
  'authorized-network': {
    'authorized-network/map': true,
    'authorized-network/map-vorna': true,
    'authorized-network/favorites': true,
    'authorized-network/favorites-vorna': true,
    'authorized-network/close-to-me': false,
    'authorized-network/close-to-me-vorna': false,
    'authorized-network/search': false,
    'authorized-network/search-vorna': false,
  },
  'pharmacy-navigator': { 'pharmacy-list': false },
  'net-promoter-score': { 'net-promoter-score/home': false, 'net-promoter-score/complete': false },
  incentive: {
    'incentive/faq': true,
    'incentive/info': true,
    'incentive/request': true,
    'incentive/purchaseData': true,
    'incentive/purchasePharmacyData': true,
    'incentive/terms': true,
    'incentive/prescription': false,
    'incentive/documentsSentConfirm': false,
  },
};
