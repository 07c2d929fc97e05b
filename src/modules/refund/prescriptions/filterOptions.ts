import { withoutAccents } from '@/services/text';

const MOST = 3;

export type Named = { readonly name: string | null; readonly abbrev?: string | null };

/**
 * Finds a few names that contain the text. Ignores capitals, accents and blanks at the ends. The name with
 * this abbreviation comes first, then those that begin with exactly the typed text.
 */
export function filterOptions<Item extends Named>(typed: string, items: readonly Item[]): Item[] {
  const text = typed.trim();
  const wanted = normalizeValue(text);
  const isMeant = ({ abbrev }: Named) => abbrev?.toLowerCase() === wanted;
  const fitOf = (item: Named) => (isMeant(item) ? 2 : item.name?.startsWith(text) ? 1 : 0);
  const found = items.filter(
    (item) => isMeant(item) || normalizeValue(item.name ?? '').includes(wanted),
  );
  if (text) {
    found.sort(
      (one, other) => fitOf(other) - fitOf(one) || (one.name ?? '').localeCompare(other.name ?? ''),
    );
  }
  return found.slice(0, MOST);
}

const normalizeValue = (text: string) => withoutAccents(text.toLowerCase());
