import type { ExtractModel } from '@/records/wallet';

export type { ExtractModel };

/** No screen uses this yet. The kinds of benefit by name. */
export const EXTRACT_MODEL: { readonly [Model in ExtractModel]: Model } = {
  PHARMACY: 'PHARMACY',
  MEAL: 'MEAL',
  FOOD: 'FOOD',
  FUEL: 'FUEL',
  AWARD: 'AWARD',
  FOOD_MEAL: 'FOOD_MEAL',
  HOME_OFFICE: 'HOME_OFFICE',
  INCENTIVE: 'INCENTIVE',
  CORPORATIVE: 'CORPORATIVE',
  CHRISTMAS: 'CHRISTMAS',
  DEFAULT: 'DEFAULT',
  EDUCATION: 'EDUCATION',
  FREE_BALANCE: 'FREE_BALANCE',
};
