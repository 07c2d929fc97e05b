import type { ParamsOf } from './params';

export const EXTRACT_SCREEN = {
  DETAIL: 'extract/extract-detail',
} as const;

export type ExtractParams = ParamsOf<typeof EXTRACT_SCREEN>;
