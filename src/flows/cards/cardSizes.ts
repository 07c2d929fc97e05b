/** The wallet's cards stand upright. */
export const uprightCard = { width: 180, height: 280, borderRadius: 16 } as const;

/** The pharmacy benefit's lie, with the proportions of a card in the hand. */
export const lyingCard = {
  width: '100%',
  maxWidth: 360,
  aspectRatio: 1.58,
  borderRadius: 16,
} as const;
