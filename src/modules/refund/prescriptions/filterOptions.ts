import { withoutAccents } from '@/services/text';

const MOST = 3;

type Named = { readonly name: string | null };

/**
 * Finds a few names that contain the text. Ignores capitals and accents. Names that begin with exactly
 * the typed text come first.
 */
export function filterOptions<Item extends Named>(text: string, items: readonly Item[]): Item[] {
  const wanted = normalizeValue(text);
  const begins = ({ name }: Named) => Number(Boolean(text) && name?.startsWith(text));
  const found = items.filter(({ name }) => normalizeValue(name ?? '').includes(wanted));
  if (text) {
    found.sort(
      (one, other) =>
        begins(other) - begins(one) || (one.name ?? '').localeCompare(other.name ?? ''),
    );
  }
  return found.slice(0, MOST);
}

const normalizeValue = (text: string) => withoutAccents(text.toLowerCase());
