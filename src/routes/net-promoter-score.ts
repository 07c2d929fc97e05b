import type { ParamsOf } from './params';

export const NET_PROMOTER_SCORE_SCREEN = {
  HOME: 'net-promoter-score/home',
  COMPLETE: 'net-promoter-score/complete',
} as const;

export type NetPromoterScoreParams = ParamsOf<typeof NET_PROMOTER_SCORE_SCREEN>;
