/** The kinds of benefit; titles, icons, colours and shortcuts are chosen by them. */
export const EXTRACT_MODEL = {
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
} as const;

export type ExtractModel = keyof typeof EXTRACT_MODEL;
