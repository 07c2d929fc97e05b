import type { NearbyPharmacy } from '@/records/establishment';
import type { ParamsOf } from './params';

export const PHARMACY_LIST_SCREEN = {
  PHARMACY_LIST: 'pharmacy-list',
} as const;

export type PharmacyListParams = ParamsOf<
  typeof PHARMACY_LIST_SCREEN,
  { 'pharmacy-list': { list: readonly NearbyPharmacy[] } | undefined }
>;
