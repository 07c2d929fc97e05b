/** The last part of the route's name; the route itself is "cards/virtual-card". */
export const CARDS_SCREEN = {
  VIRTUAL_CARDS: 'virtual-card',
} as const;
