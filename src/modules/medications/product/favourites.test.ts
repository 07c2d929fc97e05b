import { renderHook } from '@testing-library/react-native';
import { useHeart } from './favourites';

test('each heart turns over once at a time, and waits for no other', async () => {
  const turned: string[] = [];
  const { result } = renderHook(() =>
    useHeart(async (productId) => {
      turned.push(productId);
    }),
  );
  const press = result.current;
  await Promise.all([press('a'), press('a'), press('b')]);
  expect(turned).toEqual(['a', 'b']);
  await press('a');
  expect(turned).toEqual(['a', 'b', 'a']);
});
