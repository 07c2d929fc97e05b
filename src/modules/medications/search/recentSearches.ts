import { medicationsConfig } from '@/routes';
import { getItem, setItem } from '@/services/storage';

export type RecentSearchedItem = { readonly term: string };

const { keyRecentSearchedList: KEY } = medicationsConfig;
const MOST = 5;

/** Ends when all names until now are stored. */
let saving: Promise<unknown> = Promise.resolve();

/** Gives the recent searches, the newest at the end. Waits for a name that is still being stored. */
export const readRecentSearches = () => saving.then(read);

/** Adds a name to the recent searches. A name that is already in the list keeps its place. */
export function saveRecentSearch(term: string): Promise<unknown> {
  // If the name can't be stored, the search still works, so the user needs no message.
  if (term) saving = saving.then(() => add(term)).catch(() => undefined);
  return saving;
}

async function add(term: string) {
  const known = await read();
  const all = known.some((one) => one.term === term) ? known : [...known, { term }];
  await setItem(KEY, JSON.stringify(all.slice(-MOST)));
}

const read = async (): Promise<RecentSearchedItem[]> => JSON.parse((await getItem(KEY)) ?? '[]');
