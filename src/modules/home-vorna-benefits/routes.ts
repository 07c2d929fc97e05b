/** The tabs of the home. */
export const HOME_VORNA_BENEFITS_SCREEN = {
  HOME_VORNA_BENEFITS_MAIN: 'home-vorna-benefits/main',
  VORNA_BENEFITS_V2_MAIN: 'vorna-benefits-v2/main',
  MORE_MAIN: 'more/main',
  PHARMACY: 'pharmacy',
} as const;
