import { setItem } from '@/services/storage';
import { readRecentSearches, saveRecentSearch } from './recentSearches';

const terms = async () => (await readRecentSearches()).map(({ term }) => term).join(' ');

test('keeps the last five names, each in its place', async () => {
  for (const term of ['a', 'b', 'c', '', 'a', 'd', 'e']) await saveRecentSearch(term);
  expect(await terms()).toBe('a b c d e');
  // Whoever reads at once finds it, too.
  void saveRecentSearch('f');
  expect(await terms()).toBe('b c d e f');
});

test('a list that can’t be read stays as it is', async () => {
  await setItem('RECENT_SEARCHED_LIST', '{');
  await saveRecentSearch('a');
  await expect(readRecentSearches()).rejects.toThrow();
});
