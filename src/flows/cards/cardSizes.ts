/** Both have the proportions of a card in the hand. */
export const uprightCard = { width: 180, height: 284, borderRadius: 16 } as const;

export const lyingCard = {
  width: '100%',
  maxWidth: 360,
  aspectRatio: 1.58,
  borderRadius: 16,
} as const;
