import { medicationsConfig } from '@/routes';
import { getItem, setItem } from '@/services/storage';

export type RecentSearchedItem = { readonly term: string };

const { keyRecentSearchedList: KEY } = medicationsConfig;
const MOST = 5;

/** Ends with the last name that was to be kept. */
let saving: Promise<unknown> = Promise.resolve();

/** The names that were chosen last, the newest at the end; one that is being kept is waited for. */
export const readRecentSearches = () => saving.then(read);

/** Keeps the name; one that is there already keeps its place. */
export function saveRecentSearch(term: string): Promise<unknown> {
  // Nobody misses one that can't be kept: the search itself goes on.
  if (term) saving = saving.then(() => add(term)).catch(() => undefined);
  return saving;
}

async function add(term: string) {
  const known = await read();
  const all = known.some((one) => one.term === term) ? known : [...known, { term }];
  await setItem(KEY, JSON.stringify(all.slice(-MOST)));
}

const read = async (): Promise<RecentSearchedItem[]> => JSON.parse((await getItem(KEY)) ?? '[]');
