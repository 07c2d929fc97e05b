/** The size of wallet cards. */
export const uprightCard = { width: 180, height: 280, borderRadius: 16 } as const;

/** The size of pharmacy cards, with the proportions of a real card. */
export const lyingCard = { width: 200, aspectRatio: 1.58, borderRadius: 10 } as const;
