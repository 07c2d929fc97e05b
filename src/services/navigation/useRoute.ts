import { NavigationRouteContext } from '@react-navigation/native';
import { use, useMemo } from 'react';
import type { Place, Places } from '@/routes';

type CurrentRoute<Name extends Place = Place> = {
  name: string;
  /** The same text as the name. */
  path: string;
  /** Any of them may be absent: a screen can be opened from outside without parameters. */
  params: Partial<NonNullable<Places[Name]>> | undefined;
};

/**
 * The route of the screen around the caller; outside of any screen an empty one. The caller names
 * the route: `useRoute<'more/dependent'>().params?.dependent`.
 */
export function useRoute<Name extends Place = Place>(): CurrentRoute<Name> {
  const route = use(NavigationRouteContext);
  return useMemo(() => {
    if (!route) return { name: '', path: '', params: {} };
    // Whoever opens a route is held to its parameters by the compiler.
    return {
      name: route.name,
      path: route.name,
      params: route.params as CurrentRoute<Name>['params'],
    };
  }, [route]);
}
