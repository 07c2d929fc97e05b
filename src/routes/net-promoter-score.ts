import type { ParamsOf } from './params';

const NET_PROMOTER_SCORE_SCREEN = {
  HOME: 'net-promoter-score/home',
  COMPLETE: 'net-promoter-score/complete',
} as const;

/** What a push message may open. */
export const NET_PROMOTER_SCORE_FROM_PUSH = [NET_PROMOTER_SCORE_SCREEN.HOME] as const;

export type NetPromoterScoreParams = ParamsOf<typeof NET_PROMOTER_SCORE_SCREEN>;
