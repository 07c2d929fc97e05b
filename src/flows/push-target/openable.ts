/*
 * Holds the rules for what a push message may open, as one question about screens and one about
 * links. Screens are matched against a fixed list, so a new screen stays closed to messages until
 * it is added here. The page that presents a message's text isn't listed, because
 * allowedNavigation handles it before it asks.
 */
import {
  HOME_SCREEN,
  HOME_VORNA_BENEFITS_SCREEN as HOME_TAB,
  INCENTIVE_SCREEN as INCENTIVE,
  MEDICATIONS_SCREEN as MEDICATIONS,
  MORE_SCREEN as MORE,
  AUTHORIZED_NETWORK_SCREEN as NETWORK,
  PARTNERS_SCREEN,
  PRESCRIPTION_SCREEN as PRESCRIPTION,
  PROFILE_SCREEN as PROFILE,
  PROGRAMS_SCREEN,
  TERMS_VORNA_SCREEN,
} from '@/routes';

/**
 * The screens that a push message may open: those of signed-in users that need no further data.
 * Cards are left out, since the person's identity is checked before they are shown.
 */
const openable: ReadonlySet<string> = new Set<string>([
  HOME_TAB.HOME_VORNA_BENEFITS_MAIN,
  HOME_TAB.VORNA_BENEFITS_V2_MAIN,
  HOME_SCREEN.HOME_MAIN,
  HOME_SCREEN.EXTRACT_MAIN,
  'notification/notifications',
  'notification/notifications-vorna',
  MORE.MY_DATA,
  MORE.DEPENDENTS,
  MORE.DEPENDENTS_LIST,
  MORE.DEPENDENT_INVITE_ONBOARDING,
  MORE.CARD_ACTIVATION_ONBOARDING,
  MORE.CHANGE_PASSWORD,
  MORE.CONTACT_US_VORNA,
  MORE.SERVER_STATUS_VORNA,
  MORE.SUPPORT_VORNA,
  MORE.SUPPORT_PROGRAMS,
  'more/security',
  NETWORK.MAP,
  NETWORK.MAP_VORNA,
  NETWORK.FAVORITES,
  NETWORK.FAVORITES_VORNA,
  'medications/search',
  'medications/favorite-medication',
  MEDICATIONS.SEARCH_VORNA,
  MEDICATIONS.FAVORITE_MEDICATION_VORNA,
  PRESCRIPTION.MAIN,
  PRESCRIPTION.SELECT_BENEFIT_VORNA,
  'refund/my-refunds',
  INCENTIVE.INCENTIVE_FAQ,
  INCENTIVE.INCENTIVE_INFO,
  INCENTIVE.INCENTIVE_REQUEST,
  PARTNERS_SCREEN.RUVO,
  PROGRAMS_SCREEN.PROGRAMS,
  PROFILE.CONTACT_US,
  PROFILE.DEPENDENTS,
  PROFILE.MY_PROFILE,
  PROFILE.PERSONAL_INFO,
  PROFILE.SERVER_STATUS,
  'net-promoter-score/home',
  'token/token',
  'vorna-benefits/balance-transaction',
  TERMS_VORNA_SCREEN.TERM_VIEW,
]);

/**
 * Compares the full name, so "refund/my-refunds" passes while "refund/refund-details" doesn't.
 */
export const isOpenableScreen = (screen: string) => openable.has(screen);

export const isOpenableLink = (link: string) => /^https?:\/\//i.test(link);
