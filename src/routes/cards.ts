import type { ParamsOf } from './params';

export const CARDS_SCREEN = {
  VIRTUAL_CARD: 'cards/virtual-card',
} as const;

export type CardsParams = ParamsOf<typeof CARDS_SCREEN>;
