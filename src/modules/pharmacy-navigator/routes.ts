/**
 * Holds route names, kept as literal types by the const assertion.
 */
export const PHARMACY_LIST_SCREEN = {
  PHARMACY_NAVIGATOR: 'pharmacy-navigator',
  PHARMACY_LIST: 'pharmacy-list',
} as const;
