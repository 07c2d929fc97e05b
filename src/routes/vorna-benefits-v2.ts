import type { ParamsOf } from './params';

export const VORNA_BENEFITS_V2_SCREEN = {
  MAIN: 'vorna-benefits-v2/main',
} as const;

/** The parameters of the benefits' screen, which is also a tab of the home. */
export type VornaBenefitsV2Params = ParamsOf<
  typeof VORNA_BENEFITS_V2_SCREEN,
  {
    /** `benefitType` is the balance to select. It is null for the pharmacy benefit. */
    'vorna-benefits-v2/main':
      | { benefitType?: string | null; isIncentiveTermsAccepted?: boolean }
      | undefined;
  }
>;
