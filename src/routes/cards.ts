import type { ParamsOf } from './params';

export const CARDS_SCREEN = {
  /** The family's cards; its name is an old one. */
  FAMILY_CARDS: 'cards/notifications-presentation',
  VIRTUAL_CARD: 'cards/virtual-card',
} as const;

export type CardsParams = ParamsOf<
  typeof CARDS_SCREEN,
  { 'cards/notifications-presentation': { isFromHome?: boolean } | undefined }
>;
