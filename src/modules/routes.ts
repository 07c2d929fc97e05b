/** The names of the root stack's routes. Those without a key here are written as text. */
export const MODULE = {
  ONBARDING: 'onboarding',
  INITIALIZING: 'initializing',
  AUTHORIZED_NETWORK: 'authorized-network',
  EXTRACT: 'extract',
  HOME_VORNA_BENEFITS: 'home-vorna-benefits',
  VORNA_BENEFITS: 'vorna-benefits',
  VORNA_BENEFITS_V2: 'vorna-benefits-v2',
  INCENTIVE: 'incentive',
  HOME: 'home',
  MORE: 'more',
  SHOWMESSAGE: 'showmessage',
  TERMS_VORNA: 'terms-vorna',
  PROFILE: 'profile',
} as const;

export { AUTHORIZED_NETWORK_SCREEN } from './authorized-network/routes';
export { CARDS_SCREEN } from './cards/routes';
export { EXTRACT_MODEL, type ExtractModel } from './extract/constants';
export { EXTRACT_SCREEN } from './extract/routes';
export { HOME_SCREEN } from './home/routes';
export { HOME_VORNA_BENEFITS_SCREEN } from './home-vorna-benefits/routes';
export { INCENTIVE_SCREEN } from './incentive/routes';
export { INITIALIZING_SCREEN } from './initializing/routes';
export { MEDICATIONS_SCREEN } from './medications/routes';
export { MORE_SCREEN } from './more/routes';
export { ONBOARDING_SCREEN } from './onboarding/routes';
export type { OnboardingParams, OnboardingRoute, RegisterData } from './onboarding/types';
export { PARTNERS_SCREEN } from './partners/routes';
export { PHARMACY_LIST_SCREEN } from './pharmacy-navigator/routes';
export { PRESCRIPTION_SCREEN } from './prescription/routes';
export { PROFILE_SCREEN } from './profile/routes';
export { PROGRAMS_SCREEN } from './programs/routes';
export { TERMS_VORNA_SCREEN } from './terms-vorna/routes';
export type { TermsVornaParams, TermsVornaRoute } from './terms-vorna/types';
export type { InAppState, InAppStates, RootParams, RootRoute, StackParams } from './types';
export { VORNA_BENEFITS_EXTRACT_SCREEN } from './vorna-benefits/routes';
export { VORNA_BENEFITS_V2_SCREEN } from './vorna-benefits-v2/routes';
