import {
  CommonActions,
  DrawerActions,
  type NavigationAction,
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { use, useMemo } from 'react';
import type { Place, Places, PlainPlace } from '@/routes';

type PlatformNavigation = NavigationProp<ParamListBase>;

type Pairs = {
  [Name in Place]: undefined extends Places[Name]
    ? { target: [name: Name, params?: Places[Name]]; entry: { name: Name; params?: Places[Name] } }
    : { target: [name: Name, params: Places[Name]]; entry: { name: Name; params: Places[Name] } };
}[Place];

/** A place and what it takes, as arguments; the parameters may be left out where they may be absent. */
export type Target = Pairs['target'] | [name: PlainPlace];

/** The same as an entry of a navigation state. */
export type Entry = Pairs['entry'];

export type Navigation = {
  goBack: () => void;
  /** Puts a route in the place of the current one, in the nearest navigator that knows the route. */
  replace: (...target: Target) => void;
  getParam: (name: string) => unknown;
  /**
   * Returns to the route when the stack already holds it, otherwise opens it. A screen of another
   * stack is reached through its root route: `navigate('more', { screen: 'more/my-cards' })`.
   */
  navigate: (...target: Target) => void;
  /** Returns to the route when the stack already holds it, otherwise puts it in the place of this one. */
  returnTo: (...target: Target) => void;
  /** Opens the route on top, also when the stack already holds it: what lies between stays open. */
  push: (...target: Target) => void;
  reset: (state: { index?: number; routes: Entry[] }) => void;
  dispatch: (action: NavigationAction) => void;
  openDrawer: () => void;
  closeDrawer: () => void;
  addListener: PlatformNavigation['addListener'];
  /** Whether the screen is the one that the user sees. */
  isFocused: () => boolean;
};

/** Navigation of the screen around the caller; outside of any screen it does nothing. */
export function useNavigation(): Navigation {
  const navigation = use(NavigationContext);
  const params = use(NavigationRouteContext)?.params;
  return useMemo(
    () => (navigation ? navigationOf(navigation, params) : nowhere),
    [navigation, params],
  );
}

function navigationOf(navigation: PlatformNavigation, routeParams?: object): Navigation {
  return {
    goBack: () => navigation.goBack(),
    replace: (...[name, params]) => navigation.dispatch(StackActions.replace(name, fresh(params))),
    getParam: (name) => Object.entries(routeParams ?? {}).find(([key]) => key === name)?.[1],
    navigate: (...[name, params]) =>
      navigation.dispatch(CommonActions.navigate(name, returningToScreen(params), { pop: true })),
    returnTo: (...target) => {
      const { navigate, replace } = navigationOf(navigation);
      if (holds(navigation, target[0])) navigate(...target);
      else replace(...target);
    },
    push: (...[name, params]) => navigation.dispatch(StackActions.push(name, fresh(params))),
    reset: ({ routes, ...state }) => {
      const entries = routes.map((route) => ({ ...route, params: fresh(route.params) }));
      navigation.dispatch(CommonActions.reset({ ...state, routes: entries }));
    },
    dispatch: (action) => navigation.dispatch(action),
    openDrawer: () => navigation.dispatch(DrawerActions.openDrawer()),
    closeDrawer: () => navigation.dispatch(DrawerActions.closeDrawer()),
    addListener: (type, listener) => navigation.addListener(type, listener),
    isFocused: () => navigation.isFocused(),
  };
}

/** Whether the route is open in the nearest navigator that knows it. */
function holds(navigation: PlatformNavigation | undefined, name: string): boolean {
  if (!navigation) return false;
  const { routeNames, routes } = navigation.getState();
  if (!routeNames.includes(name)) return holds(navigation.getParent(), name);
  return routes.some((route) => route.name === name);
}

/** A navigator follows each object of parameters once, and callers may keep theirs as a constant. */
const fresh = (params: object | undefined) => params && { ...params };

/** A screen named inside another stack is returned to as well, at every depth. */
function returningToScreen(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params;
  const nested = 'params' in params && params.params instanceof Object ? params.params : undefined;
  return { ...params, pop: true, ...(nested && { params: returningToScreen(nested) }) };
}

const doNothing = () => undefined;

const nowhere: Navigation = {
  goBack: doNothing,
  replace: doNothing,
  getParam: doNothing,
  navigate: doNothing,
  returnTo: doNothing,
  push: doNothing,
  reset: doNothing,
  dispatch: doNothing,
  openDrawer: doNothing,
  closeDrawer: doNothing,
  addListener: () => doNothing,
  isFocused: () => true,
};
