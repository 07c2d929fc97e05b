export { EXTRACT_SCREEN } from './extract';
export { FROM_PUSH } from './fromPush';
export { HOME_SCREEN } from './home';
export { HOME_VORNA_BENEFITS_SCREEN } from './home-vorna-benefits';
export type * from './inAppState';
export { INCENTIVE_SCREEN } from './incentive';
export { INITIALIZING_SCREEN } from './initializing';
export { INVOICE_SCREEN } from './invoice';
export { medicationsConfig } from './medications';
export { MORE_SCREEN } from './more';
export { NetPromoterScoreRoutesEnum } from './net-promoter-score';
export { NOTIFICATION_SCREEN, notificationConfig } from './notification';
export { ONBOARDING_SCREEN, type RegisterData } from './onboarding';
export { PARTNERS_SCREEN } from './partners';
export { PHARMACY_LIST_SCREEN } from './pharmacy-navigator';
export { PRESCRIPTION_SCREEN, prescriptionConfig } from './prescription';
export { PROFILE_SCREEN } from './profile';
export { PROGRAMS_SCREEN } from './programs';
export {
  MODULE,
  type Place,
  type Places,
  type PlainPlace,
  type RootParams,
  type RootRoute,
} from './root';
export { stackOf } from './stackOf';
export { TERMS_VORNA_SCREEN } from './terms-vorna';
