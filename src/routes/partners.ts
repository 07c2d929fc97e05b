/*
 * Names the screens of the partners stack, all of which are opened without parameters.
 */
import type { ParamsOf } from './params';

export const PARTNERS_SCREEN = {
  RUVO: 'partners/ruvo',
  RUVO_TERMS_LIST: 'partners/ruvo-terms-list',
  RUVO_TERMS_USE: 'partners/ruvo-terms-use',
  RUVO_TERMS_PRIVACY: 'partners/ruvo-terms-privacy',
} as const;

export type PartnersParams = ParamsOf<typeof PARTNERS_SCREEN>;
