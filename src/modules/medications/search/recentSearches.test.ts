/*
 * Checks, through saves and reads alone, that the list is capped at five names, that a repeated or
 * empty name changes nothing, and that a save over unreadable content settles without replacing
 * it.
 */
import { setItem } from '@/services/storage';
import { readRecentSearches, saveRecentSearch } from './recentSearches';

const terms = async () => (await readRecentSearches()).map(({ term }) => term).join(' ');

test('keeps the last five names in the order of their first search', async () => {
  // The empty name is skipped and the second 'a' keeps its first place, so seven calls leave five
  // names.
  for (const term of ['a', 'b', 'c', '', 'a', 'd', 'e']) await saveRecentSearch(term);
  expect(await terms()).toBe('a b c d e');
  // Reading waits for a name that is still being stored.
  void saveRecentSearch('f');
  // Six names are known now, so the oldest one, 'a', drops out.
  expect(await terms()).toBe('b c d e f');
});

test('a list that can’t be read is not changed', async () => {
  await setItem('RECENT_SEARCHED_LIST', '{');
  await saveRecentSearch('a');
  await expect(readRecentSearches()).rejects.toThrow();
});
