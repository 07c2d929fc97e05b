/*
 * Checks the lock that `useHeart` keeps for each product.
 */
import { renderHook } from '@testing-library/react-native';
import { useHeart } from './favourites';

test('a heart ignores presses while it is changed, and does not wait for other hearts', async () => {
  const turned: string[] = [];
  const { result } = renderHook(() =>
    useHeart(async (productId) => {
      turned.push(productId);
    }),
  );
  const press = result.current;
  // The second press on "a" comes before the first is done and is dropped. Once all have finished,
  // "a" is accepted again.
  await Promise.all([press('a'), press('a'), press('b')]);
  expect(turned).toEqual(['a', 'b']);
  await press('a');
  expect(turned).toEqual(['a', 'b', 'a']);
});
