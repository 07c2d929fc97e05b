import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { removeItem, setItem } from '@/services/storage';
import { PrivateRoute } from '.';

const now = Date.parse('2027-01-01T12:00:00Z');
const tokenWith = (claims: object) => `a.${btoa(JSON.stringify(claims))}.c`;

const Stack = createNativeStackNavigator();
const container = createNavigationContainerRef<Record<string, object | undefined>>();
const Nothing = () => null;
const Guarded = () => (
  <PrivateRoute>
    <Text>Secret</Text>
  </PrivateRoute>
);
const app = () => (
  <NavigationContainer ref={container}>
    <Stack.Navigator>
      <Stack.Screen name="guarded">{() => <Guarded />}</Stack.Screen>
      <Stack.Screen name="onboarding" component={Nothing} />
      <Stack.Screen name="tokenExpired" component={Nothing} />
    </Stack.Navigator>
  </NavigationContainer>
);

beforeEach(() => {
  jest.useFakeTimers({ now });
  localStorage.clear();
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));
const openRoutes = () => container.getRootState()?.routes.map(({ name }) => name);

test.each([
  ['valid until this very moment', tokenWith({ exp: now / 1000 + 0.1 }), ['guarded']],
  ['without an expiry', tokenWith({}), ['guarded']],
  ['expired', tokenWith({ exp: now / 1000 - 1 }), ['guarded', 'tokenExpired']],
  ['missing', '', ['onboarding']],
  ['unreadable', 'no token', ['onboarding']],
])('with a session that is %s', async (_, token, expected) => {
  await setItem('token', token);
  render(app());
  expect(screen.queryByText('Secret')).not.toBeNull();
  await settle();
  expect(openRoutes()).toEqual(expected);
});

test('tells of an expiry once, and notices a session that is taken away', async () => {
  await setItem('token', tokenWith({ exp: now / 1000 - 1 }));
  const { rerender } = render(app());
  await settle();
  act(() => container.goBack());
  rerender(app());
  await settle();
  expect(openRoutes()).toEqual(['guarded']);

  await removeItem('token');
  rerender(app());
  await settle();
  expect(openRoutes()).toEqual(['onboarding']);
  expect(container.getCurrentRoute()?.params).toEqual({ screen: 'onboarding/welcome' });
});
