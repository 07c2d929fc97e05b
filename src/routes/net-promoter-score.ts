/*
 * Names the two screens of the stack; neither takes parameters of its own, because the surveys
 * belong to the whole stack.
 */
import type { ParamsOf } from './params';

export const NetPromoterScoreRoutesEnum = {
  home: 'net-promoter-score/home',
  complete: 'net-promoter-score/complete',
} as const;

export type NetPromoterScoreParams = ParamsOf<typeof NetPromoterScoreRoutesEnum>;
