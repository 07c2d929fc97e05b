/** Writes every word with a capital, also after a hyphen, slash or full stop. */
export const toTitleCase = (text?: string | null): string =>
  (text ?? '')
    .toLowerCase()
    .replace(/(?<![\p{L}\p{N}_])[\p{L}\p{N}]/gu, (start) => start.toUpperCase())
    .replace(/\s+/g, ' ')
    .trim();
