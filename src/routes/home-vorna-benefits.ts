/*
 * Ties the tab names to their parameters: the main tab can take a push message's target, and the
 * benefits tab uses the parameters of its own stack.
 */
import type { PushTarget } from './inAppState';
import type { ParamsOf } from './params';
import type { VornaBenefitsV2Params } from './vorna-benefits-v2';

/** The tabs of the home. */
export const HOME_VORNA_BENEFITS_SCREEN = {
  HOME_VORNA_BENEFITS_MAIN: 'home-vorna-benefits/main',
  VORNA_BENEFITS_V2_MAIN: 'vorna-benefits-v2/main',
  PHARMACY: 'pharmacy',
  MORE_MAIN: 'more/main',
} as const;

export type HomeVornaBenefitsParams = ParamsOf<
  typeof HOME_VORNA_BENEFITS_SCREEN,
  VornaBenefitsV2Params & { 'home-vorna-benefits/main': PushTarget | undefined }
>;
