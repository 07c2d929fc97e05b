/** No screen uses this yet. */
export const CARDS_SCREEN = {
  /** Without its stack's name before it. */
  VIRTUAL_CARDS: 'virtual-card',
} as const;

export type CardsParams = {
  /** The family's cards; its name is an old one. */
  'cards/notifications-presentation': undefined;
  'cards/virtual-card': undefined;
};
