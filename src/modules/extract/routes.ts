/**
 * Keeps the route name of the purchase detail in one place, as a literal type.
 */
export const EXTRACT_SCREEN = {
  DETAIL: 'extract/extract-detail',
} as const;
