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
import { type Place, type Places, type PlainPlace, stackOf } from '@/routes';

type PlatformNavigation = NavigationProp<ParamListBase>;

type Pairs = {
  [Name in Place]: undefined extends Places[Name]
    ? { target: [name: Name, params?: Places[Name]]; entry: { name: Name; params?: Places[Name] } }
    : { target: [name: Name, params: Places[Name]]; entry: { name: Name; params: Places[Name] } };
}[Place];

/** The arguments that name a place: its name and its parameters, if it needs some. */
export type Target = Pairs['target'] | [name: PlainPlace];

/** A place as an entry of a navigation state. */
export type Entry = Pairs['entry'];

export type Navigation = {
  goBack: () => void;
  /** Replaces the current route, in the nearest navigator that has the new one. */
  replace: (...target: Target) => void;
  /** Returns to the route if it is open already, otherwise opens it, also in another stack. */
  navigate: (...target: Target) => void;
  /** Returns to the route if it is open already, otherwise replaces the current route by it. */
  returnTo: (...target: Target) => void;
  /** Opens the route above all others, even if it is open already further down. */
  push: (...target: Target) => void;
  /** Gives an open route new parameters. Does nothing if the user has left it. */
  update: <Name extends Place>(name: Name, params: Partial<NonNullable<Places[Name]>>) => void;
  reset: (state: { index?: number; routes: Entry[] }) => void;
  dispatch: (action: NavigationAction) => void;
  addListener: PlatformNavigation['addListener'];
  /** Whether the user sees this screen. */
  isFocused: () => boolean;
  /** No screen uses this yet. Gives one of this screen's parameters. */
  getParam: (name: string) => unknown;
  /** No screen uses this yet. */
  openDrawer: () => void;
  /** No screen uses this yet. */
  closeDrawer: () => void;
};

/** The navigation of the screen in which it is called. Outside of a screen it does nothing. */
export function useNavigation(): Navigation {
  const navigation = use(NavigationContext);
  const routeKey = use(NavigationRouteContext)?.key;
  return useMemo(
    () => (navigation ? navigationOf(navigation, routeKey) : nowhere),
    [navigation, routeKey],
  );
}

function navigationOf(navigation: PlatformNavigation, routeKey?: string): Navigation {
  return {
    goBack: () => navigation.goBack(),
    replace: (...target) => {
      const [name, params] = within(navigation, target);
      navigation.dispatch(StackActions.replace(name, fresh(params)));
    },
    navigate: (...target) => {
      const [name, params] = within(navigation, target);
      navigation.dispatch(CommonActions.navigate(name, returningToScreen(params), { pop: true }));
    },
    returnTo: (...target) => {
      const { navigate, replace } = navigationOf(navigation);
      if (holds(navigation, target[0])) navigate(...target);
      else replace(...target);
    },
    push: (...target) => {
      const [name, params] = within(navigation, target);
      navigation.dispatch(StackActions.push(name, fresh(params)));
    },
    update: (name, params) => {
      const route = navigation.getState().routes.findLast((one) => one.name === name);
      if (route) navigation.dispatch({ ...CommonActions.setParams(params), source: route.key });
    },
    reset: ({ routes, ...state }) => {
      const entries = routes.map((route) => ({ ...route, params: fresh(route.params) }));
      navigation.dispatch(CommonActions.reset({ ...state, routes: entries }));
    },
    dispatch: (action) => navigation.dispatch(action),
    addListener: (type, listener) => navigation.addListener(type, listener),
    isFocused: () => navigation.isFocused(),
    getParam: (name) => {
      const route = navigation.getState().routes.find(({ key }) => key === routeKey);
      return new Map(Object.entries(route?.params ?? {})).get(name);
    },
    openDrawer: () => navigation.dispatch(DrawerActions.openDrawer()),
    closeDrawer: () => navigation.dispatch(DrawerActions.closeDrawer()),
  };
}

/** Navigators don't know the screens of other stacks. Such a screen is opened through its stack. */
function within(navigation: PlatformNavigation, [screen, params]: Target): [string, object?] {
  return isKnown(navigation, screen) ? [screen, params] : [stackOf(screen), { screen, params }];
}

const isKnown = (navigation: PlatformNavigation | undefined, name: string): boolean =>
  navigation !== undefined &&
  (navigation.getState().routeNames.includes(name) || isKnown(navigation.getParent(), name));

/** Whether the route is open in the nearest navigator that has it. */
function holds(navigation: PlatformNavigation | undefined, name: string): boolean {
  if (!navigation) return false;
  const { routeNames, routes } = navigation.getState();
  if (!routeNames.includes(name)) return holds(navigation.getParent(), name);
  return routes.some((route) => route.name === name);
}

/** Copies the parameters, because a navigator ignores an object that it has got before. */
const fresh = (params: object | undefined) => params && { ...params };

/** Adds to nested targets that an open screen is returned to and not opened again. */
function returningToScreen(params: object | undefined): object | undefined {
  if (!params || !('screen' in params)) return params;
  const nested = 'params' in params && params.params instanceof Object ? params.params : undefined;
  return { ...params, pop: true, ...(nested && { params: returningToScreen(nested) }) };
}

const doNothing = () => undefined;

const nowhere: Navigation = {
  goBack: doNothing,
  replace: doNothing,
  navigate: doNothing,
  returnTo: doNothing,
  push: doNothing,
  update: doNothing,
  reset: doNothing,
  dispatch: doNothing,
  addListener: () => doNothing,
  isFocused: () => true,
  getParam: doNothing,
  openDrawer: doNothing,
  closeDrawer: doNothing,
};
