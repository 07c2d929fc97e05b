import type { ParamsOf } from './params';

export const VORNA_BENEFITS_V2_SCREEN = {
  MAIN: 'vorna-benefits-v2/main',
} as const;

/** The screen of the benefits, which is a tab of the home as well. */
export type VornaBenefitsV2Params = ParamsOf<
  typeof VORNA_BENEFITS_V2_SCREEN,
  {
    'vorna-benefits-v2/main': /** The balance to select; the pharmacy benefit's is null. */
    { benefitType?: string | null; isIncentiveTermsAccepted?: boolean } | undefined;
  }
>;
