import { NavigationRouteContext } from '@react-navigation/native';
import { use, useMemo } from 'react';

export type CurrentRoute<Params extends object> = {
  name: string;
  /** The same text as the name. */
  path: string;
  /** Absent when the route was opened without parameters. */
  params: Partial<Params> | undefined;
};

/** The route of the screen around the caller; outside of any screen an empty one. */
export function useRoute<Params extends object = Record<string, unknown>>(): CurrentRoute<Params> {
  const route = use(NavigationRouteContext);
  return useMemo(() => {
    if (!route) return { name: '', path: '', params: {} };
    // Whoever opens a route decides what it gets; the caller names the type it expects.
    return { name: route.name, path: route.name, params: route.params as Partial<Params> };
  }, [route]);
}
