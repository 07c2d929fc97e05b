import type { NearbyPharmacy } from '@/records/establishment';

export const PHARMACY_LIST_SCREEN = {
  /** The root route of its stack. */
  PHARMACY_NAVIGATOR: 'pharmacy-navigator',
  PHARMACY_LIST: 'pharmacy-list',
} as const;

/**
 * Written out without `ParamsOf`, because 'pharmacy-navigator' is the stack's own route, not a
 * screen in it.
 */
export type PharmacyListParams = {
  'pharmacy-list': { list: readonly NearbyPharmacy[] } | undefined;
};
