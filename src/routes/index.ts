export { AUTHORIZED_NETWORK_SCREEN } from './authorized-network';
export { CARDS_SCREEN } from './cards';
export { EXTRACT_SCREEN } from './extract';
export { FROM_PUSH } from './fromPush';
export { HOME_SCREEN } from './home';
export { HOME_VORNA_BENEFITS_SCREEN } from './home-vorna-benefits';
export type * from './inAppState';
export { INCENTIVE_SCREEN } from './incentive';
export { INITIALIZING_SCREEN } from './initializing';
export { INVOICE_SCREEN } from './invoice';
export { MEDICATIONS_SCREEN } from './medications';
export { MORE_SCREEN } from './more';
export { NET_PROMOTER_SCORE_SCREEN } from './net-promoter-score';
export { NOTIFICATION_SCREEN } from './notification';
export { ONBOARDING_SCREEN, type RegisterData, type TakenValues } from './onboarding';
export { PARTNERS_SCREEN } from './partners';
export { PHARMACY_LIST_SCREEN } from './pharmacy-navigator';
export { PRESCRIPTION_SCREEN } from './prescription';
export { PROFILE_SCREEN } from './profile';
export { PROGRAMS_SCREEN } from './programs';
export { REFUND_SCREEN } from './refund';
export {
  MODULE,
  type Place,
  type Places,
  type PlainPlace,
  type RootParams,
  type RootRoute,
} from './root';
export { TERMS_VORNA_SCREEN, type TermsViewParams } from './terms-vorna';
export { TOKEN_SCREEN } from './token';
export { VORNA_BENEFITS_EXTRACT_SCREEN } from './vorna-benefits';
export { VORNA_BENEFITS_V2_SCREEN } from './vorna-benefits-v2';
