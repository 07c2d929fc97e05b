import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { simulatedDevice } from '@/platform/simulated-device';
import { removeItem, setItem } from '@/storage';
import { PrivateRoute } from '.';

const mockNavigate = jest.fn();
jest.mock('@/navigation', () => ({ useNavigation: () => mockNavigation }));
const mockNavigation = { navigate: mockNavigate };

const now = Date.parse('2027-01-01T12:00:00Z');
const tokenWith = (claims: object) => `a.${btoa(JSON.stringify(claims))}.c`;
const guarded = () => (
  <PrivateRoute>
    <Text>Secret</Text>
  </PrivateRoute>
);

beforeEach(() => {
  jest.useFakeTimers({ now });
  localStorage.clear();
  mockNavigate.mockClear();
  simulatedDevice.reports.length = 0;
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
const welcome = ['onboarding', { screen: 'onboarding/welcome' }];

test.each([
  ['valid until this very moment', tokenWith({ exp: now / 1000 }), true, undefined],
  ['without an expiry', tokenWith({}), true, undefined],
  ['expired', tokenWith({ exp: now / 1000 - 1 }), true, ['tokenExpired']],
  ['missing', '', false, welcome],
  ['unreadable', 'no token', false, welcome],
])('with a session that is %s', async (_, token, isShown, target) => {
  await setItem('token', token);
  render(guarded());
  expect(screen.queryByText('Secret')).not.toBeNull();
  await settle();
  expect(screen.queryByText('Secret') !== null).toBe(isShown);
  expect(mockNavigate.mock.calls).toEqual(target ? [target] : []);
});

test('tells of an expiry once, and notices a session that is taken away', async () => {
  await setItem('token', tokenWith({ exp: now / 1000 - 1 }));
  const { rerender } = render(guarded());
  await settle();
  rerender(guarded());
  await settle();
  expect(mockNavigate.mock.calls).toEqual([['tokenExpired']]);

  await removeItem('token');
  rerender(guarded());
  await settle();
  expect(mockNavigate).toHaveBeenLastCalledWith(...welcome);
  expect(screen.queryByText('Secret')).toBeNull();
});
