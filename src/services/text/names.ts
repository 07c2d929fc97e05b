const COMBINING_MARKS = /[\u0300-\u036f]/g;

/** Writes every word of a name with a capital: "Úrsula Brandão". */
export function allFirstLettersUpperCase(text: string): string;
export function allFirstLettersUpperCase(text?: string | null): string | null | undefined;
export function allFirstLettersUpperCase(text?: string | null) {
  return text?.toLowerCase().replace(/(^|\s)\S/g, (start) => start.toUpperCase());
}

/** The first letters of the first and last name, or the first two letters of a single name. */
export function initials(name: string): string;
export function initials(name?: string | null): string | null | undefined;
export function initials(name?: string | null) {
  if (!name?.trim()) return name;
  const pieces = withoutAccents(name).split(' ');
  const first = pieces[0] ?? '';
  if (!first) return '';
  return pieces.length > 1 ? first.charAt(0) + (pieces.at(-1) ?? '').charAt(0) : name.slice(0, 2);
}

/** The first and the last name. */
export const shortName = (name?: string | null) => {
  if (!name) return '';
  const pieces = name.split(' ');
  return pieces.length > 1 ? `${pieces[0]} ${pieces.at(-1)}` : name;
};

export const withoutAccents = (text: string) => text.normalize('NFD').replace(COMBINING_MARKS, '');

/** Compares names as people do: accents and capitals don't count. */
export const isSameName = (one?: string | null, other?: string | null) =>
  plain(one) === plain(other);

const plain = (name?: string | null) => withoutAccents(name?.trim().toLowerCase() ?? '');

/**
 * No screen uses this yet. Removes blanks at both ends, and accents that don't belong to a letter.
 */
export const normalize = <Text extends string | null | undefined>(text: Text) =>
  text ? text.trim().normalize('NFC').replace(COMBINING_MARKS, '') : text;

/**
 * No screen uses this yet. Writes a text in lower case with hyphens between the words, as in web
 * addresses.
 */
export const normalizeSlug = <Text extends string | null | undefined>(text: Text) =>
  text
    ? withoutAccents(text.replace(/-+/g, ' ').trim())
        .replace(/[^A-Za-z0-9\-_\s]+/g, '')
        .replace(/\s+/g, '-')
        .toLowerCase()
    : text;
