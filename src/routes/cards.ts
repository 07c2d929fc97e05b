/** No screen uses this yet. The root route of the cards in the old interface. */
export const cardsConfig = { frontEndUrl: 'cards' } as const;

/** No screen uses this yet. */
export const CARDS_SCREEN = {
  /** This name lacks the name of the stack. */
  VIRTUAL_CARDS: 'virtual-card',
} as const;

export type CardsParams = {
  /** The screen with the family's cards. Its name comes from an earlier version. */
  'cards/notifications-presentation': undefined;
  'cards/virtual-card': undefined;
};
