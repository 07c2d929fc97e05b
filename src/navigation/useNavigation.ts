import {
  CommonActions,
  DrawerActions,
  type NavigationAction,
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { use, useMemo } from 'react';

type PlatformNavigation = NavigationProp<ParamListBase>;

export type Navigation = {
  goBack: () => void;
  /** Puts a route in the place of the current one, in the nearest navigator that knows the route. */
  replace: (name: string, params?: object) => void;
  getParam: (name: string) => unknown;
  /** Returns to the route when the stack already holds it, otherwise opens it. */
  navigate: (name: string, params?: object) => void;
  reset: (state: PartialState<NavigationState>) => void;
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
    replace: (name, params) => navigation.dispatch(StackActions.replace(name, params)),
    getParam: (name) => Object.entries(routeParams ?? {}).find(([key]) => key === name)?.[1],
    navigate: (name, params) =>
      navigation.dispatch(CommonActions.navigate(name, returningToScreen(params), { pop: true })),
    reset: (state) => navigation.dispatch(CommonActions.reset(state)),
    dispatch: (action) => navigation.dispatch(action),
    openDrawer: () => navigation.dispatch(DrawerActions.openDrawer()),
    closeDrawer: () => navigation.dispatch(DrawerActions.closeDrawer()),
    addListener: (type, listener) => navigation.addListener(type, listener),
    isFocused: () => navigation.isFocused(),
  };
}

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
  reset: doNothing,
  dispatch: doNothing,
  openDrawer: doNothing,
  closeDrawer: doNothing,
  addListener: () => doNothing,
  isFocused: () => true,
};
