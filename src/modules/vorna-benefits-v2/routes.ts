/**
 * Holds the route name of the main screen as a literal type.
 */
export const VORNA_BENEFITS_V2_SCREEN = {
  MAIN: 'vorna-benefits-v2/main',
} as const;
