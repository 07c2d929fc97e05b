/*
 * Runs `useNavigation` and `useRoute` inside real native stacks and checks which routes are open
 * after each step. Every rendered `Screen` puts its hook results in `seen` under its route name;
 * `onTop` asks the container for the current route and takes that entry, so `go` navigates as the
 * visible screen would. `container` and `seen` are shared, so a test has to render its own tree
 * before it calls `go`. The last two tests use the hooks without a navigator.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { type Navigation, useNavigation, useRoute } from '.';

const Root = createNativeStackNavigator();
const Inner = createNativeStackNavigator();
const container = createNavigationContainerRef();

type Seen = { navigation: Navigation; route: ReturnType<typeof useRoute> };

/**
 * Keyed by route name, so if two open routes have the same name, the one rendered last is kept.
 */
const seen = new Map<string, Seen>();

const Screen = () => {
  const [navigation, route] = [useNavigation(), useRoute()];
  seen.set(route.name, { navigation, route });
  return null;
};

/** The parameters of the screen on top. */
const onTop = (): Seen => {
  const screen = seen.get(container.getCurrentRoute()?.name ?? '');
  if (!screen) throw new Error('No screen is open');
  return screen;
};
/**
 * The async `act` lets React finish the resulting updates, so that the next step or check sees the
 * new state.
 */
const go = (step: (navigation: Navigation) => void) => act(async () => step(onTop().navigation));

const Onboarding = () => (
  <Inner.Navigator>
    <Inner.Screen name="onboarding/welcome" component={Screen} />
    <Inner.Screen name="onboarding/login" component={Screen} />
  </Inner.Navigator>
);

const Prescriptions = () => (
  <Inner.Navigator>
    <Inner.Screen name="prescription/index" component={Screen} />
    <Inner.Screen name="prescription/show" component={Screen} />
    <Inner.Screen name="prescription/send" component={Screen} />
  </Inner.Navigator>
);

/** The names of the open routes, from the root to the screen. */
const open = () => {
  // Looks only into the root route in front. If that has no stack of its own, the result is a
  // single list, such as [['home', 'onboarding']].
  const root = container.getRootState();
  const nested = root?.routes[root.index]?.state;
  return [root, nested].flatMap((state) => (state ? [state.routes.map(({ name }) => name)] : []));
};

/**
 * Starts a test two levels deep, with `prescription/show` in front. `onboarding` is a plain screen
 * here, not a stack, which keeps the expected lists short.
 */
async function startAtDetails() {
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="home" component={Screen} />
        <Root.Screen name="prescription" component={Prescriptions} />
        <Root.Screen name="onboarding" component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await go((navigation) => navigation.navigate('prescription', { screen: 'prescription/index' }));
  // The inner stack knows this name, so the target goes to it unchanged.
  await go((navigation) => navigation.navigate('prescription/show', { count: 1 }));
  expect(open()).toEqual([
    ['home', 'prescription'],
    ['prescription/index', 'prescription/show'],
  ]);
}

test('opens a screen of another stack by its name alone', async () => {
  await startAtDetails();
  await go((navigation) => navigation.navigate('home'));
  // Going home has closed the `prescription` stack, and the root doesn't know `prescription/send`.
  // The target is therefore rewritten to `prescription` with that screen as a parameter, and the
  // new stack holds nothing else.
  await go((navigation) => navigation.navigate('prescription/send'));
  expect(open()).toEqual([['home', 'prescription'], ['prescription/send']]);
});

test('returns to a screen that is open below, with its new parameters', async () => {
  await startAtDetails();
  await go((navigation) => navigation.navigate('prescription/send'));
  // The nested target gets `pop: true` as well. Without it, the inner stack would open a second
  // `prescription/show` above `prescription/send` instead of returning to the first.
  await go((navigation) =>
    navigation.navigate('prescription', { screen: 'prescription/show', params: { count: 2 } }),
  );
  expect(open()[1]).toEqual(['prescription/index', 'prescription/show']);
  expect(onTop().route).toEqual({
    name: 'prescription/show',
    path: 'prescription/show',
    params: { count: 2 },
  });
  expect(onTop().navigation.getParam('count')).toBe(2);
});

test('pushes a stack that is open below once more, and what lies between stays', async () => {
  await startAtDetails();
  await go((navigation) => navigation.navigate('onboarding'));
  await go((navigation) => navigation.push('prescription', { screen: 'prescription/send' }));
  expect(open()[0]).toEqual(['home', 'prescription', 'onboarding', 'prescription']);
  // The pushed stack holds only `prescription/send`, so the inner navigator has nothing to go back
  // to and the root removes the whole stack.
  await go((navigation) => navigation.goBack());
  expect(open()[0]).toEqual(['home', 'prescription', 'onboarding']);
});

test('a nested screen replaces and resets the root stack by its route names', async () => {
  await startAtDetails();
  // The call comes from `prescription/show`, whose own stack has no `onboarding`. The root handles
  // the action, so the entire `prescription` stack is replaced.
  await go((navigation) => navigation.replace('onboarding', { screen: 'onboarding/login' }));
  expect(open()).toEqual([['home', 'onboarding']]);
  await startAtDetails();
  await go((navigation) => navigation.reset({ index: 0, routes: [{ name: 'onboarding' }] }));
  expect(open()).toEqual([['onboarding']]);
});

test('a nested screen returns to a route below, or gives its place to one that is not there', async () => {
  await startAtDetails();
  // `home` is open in the root, so this becomes a `navigate` that closes what lies above it.
  await go((navigation) => navigation.returnTo('home'));
  expect(open()[0]).toEqual(['home']);
  await startAtDetails();
  // The root knows `onboarding` but doesn't have it open, so it takes the place of `prescription`,
  // and `home` stays below.
  await go((navigation) => navigation.returnTo('onboarding'));
  expect(open()[0]).toEqual(['home', 'onboarding']);
});

test('a constant target leads to its screen every time', async () => {
  render(
    <NavigationContainer ref={container}>
      <Root.Navigator>
        <Root.Screen name="home" component={Screen} />
        <Root.Screen name="onboarding" component={Onboarding} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  // Both rounds must pass this same object, since a navigator ignores parameters that it has got
  // before. Without the copy made in `reset`, the second round would show `onboarding/welcome`,
  // the first screen of the stack.
  const login = { name: 'onboarding', params: { screen: 'onboarding/login' } } as const;
  for (const _ of [1, 2]) {
    await go((navigation) => navigation.reset({ routes: [login] }));
    expect(onTop().route.name).toBe('onboarding/login');
    await go((navigation) => navigation.reset({ routes: [{ name: 'home' }] }));
  }
});

test('does nothing outside of a screen', () => {
  const { result } = renderHook(() => ({ navigation: useNavigation(), route: useRoute() }));
  result.current.navigation.navigate('home');
  // The last pair of brackets calls the returned unsubscribe function, so `addListener` has to
  // return one even outside of a screen.
  result.current.navigation.addListener('focus', () => undefined)();
  expect(result.current.route).toEqual({ name: '', path: '', params: {} });
});

test('the compiler refuses places that do not exist, and parameters that they do not take', () => {
  // The type check does the work here: an expected error that doesn't occur is itself a compile
  // error. At run time the calls do nothing, because the hook is rendered outside of a screen.
  const { navigate, replace, reset } = renderHook(useNavigation).result.current;
  // @ts-expect-error: misspelt
  navigate('more/my-card');
  // @ts-expect-error: the screen belongs to another stack
  navigate('more', { screen: 'prescription/index' });
  // @ts-expect-error: `count` has to be a number or a text
  navigate('prescription', { screen: 'prescription/show', params: { count: true } });
  // @ts-expect-error: the parameter `beneficiary` is missing
  replace('interceptationLiveness');
  // @ts-expect-error: misspelt
  reset({ index: 0, routes: [{ name: 'onbarding' }] });
});
