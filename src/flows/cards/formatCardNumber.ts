/** In blocks of four. Every character passes: a masked number, too, reads as a card's. */
export const formatCardNumber = (text?: string | null) => text?.match(/.{1,4}/gs)?.join(' ') ?? '';
