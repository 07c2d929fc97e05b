/** Writes a card number in groups of four. Works with masked numbers, too. */
export const formatCardNumber = (text?: string | null) => text?.match(/.{1,4}/gs)?.join(' ') ?? '';
