/*
 * Checks the stored answers against the storage service, and replaces the store's read function to
 * play a failure. The cases cover the count, its unreadable and non-numeric values, and the
 * permission to show the invitation.
 */
import { renderHook } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/key-value-store';
import { getItem, setItem } from '@/services/storage';
import { useLoginModal } from './useLoginModal';

/**
 * The hook gives the same object on each call and its methods don't use `this`, so one render
 * serves all tests.
 */
const { getCount, incrementCount, getShowModalOption, showModalNeverAgain } =
  renderHook(useLoginModal).result.current;

beforeEach(() => localStorage.clear());
afterEach(() => jest.restoreAllMocks());

/**
 * Being async, it rejects like a failed read instead of throwing at once.
 */
const broken = async () => {
  throw new Error('The storage is broken');
};

test.each([
  [null, 0, 1],
  ['0', 0, 1],
  ['2', 2, 3],
  ['12', 12, 13],
  ['muitas', 0, 1],
])(
  'a stored count of %s is read as %s, and becomes %s after one more "Talvez mais tarde"',
  async (stored, ...counts) => {
    // For null nothing is stored, which tests the very first reading.
    if (stored) await setItem('countLoginModal', stored);
    expect([await getCount(), await incrementCount()]).toEqual(counts);
    expect(await getItem('countLoginModal')).toBe(String(counts[1]));
  },
);

// The real read function is restored before the last line, so the 5 comes from the storage and
// shows that nothing was overwritten.
test('a count that cannot be read is not changed', async () => {
  await setItem('countLoginModal', '5');
  jest.spyOn(keyValueStore, 'getItem').mockImplementation(broken);
  expect([await getCount(), await incrementCount()]).toEqual([0, null]);
  jest.restoreAllMocks();
  expect(await getCount()).toBe(5);
});

test('the invitation is shown until it is refused, and also if the answer cannot be read', async () => {
  expect(await getShowModalOption()).toBe(true);
  expect(await getItem('showLoginModal')).toBe('true');
  expect(await showModalNeverAgain(true)).toBe(true);
  expect(await showModalNeverAgain(false)).toBe(false);
  expect(await getShowModalOption()).toBe(false);
  jest.spyOn(keyValueStore, 'getItem').mockImplementation(broken);
  expect(await getShowModalOption()).toBe(true);
});
