import { medicationsConfig } from '@/routes';
import { getItem, setItem } from '@/services/storage';

export type RecentSearchedItem = { readonly term: string };

const { keyRecentSearchedList: KEY } = medicationsConfig;
const MOST = 5;

/** The names that were chosen last, the newest at the end. */
export const readRecentSearches = async (): Promise<RecentSearchedItem[]> =>
  JSON.parse((await getItem(KEY)) ?? '[]');

/** Keeps the name; one that is there already keeps its place. */
export async function saveRecentSearch(term: string): Promise<void> {
  if (!term) return;
  try {
    const known = await readRecentSearches();
    const all = known.some((one) => one.term === term) ? known : [...known, { term }];
    await setItem(KEY, JSON.stringify(all.slice(-MOST)));
  } catch {
    // Nobody misses it: the search itself goes on.
  }
}
