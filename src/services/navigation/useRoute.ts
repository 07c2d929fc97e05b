import { NavigationRouteContext } from '@react-navigation/native';
import { use, useMemo } from 'react';
import type { Place, Places } from '@/routes';

type CurrentRoute<Name extends Place = Place> = {
  name: string;
  /** Always the same text as `name`. */
  path: string;
  /** Every parameter may be missing, because push messages can open a screen without parameters. */
  params: Partial<NonNullable<Places[Name]>> | undefined;
};

/**
 * The route of the screen in which it is called; empty outside of a screen. Name the route to get the
 * types of its parameters: `useRoute<'more/dependent'>().params?.dependent`.
 */
export function useRoute<Name extends Place = Place>(): CurrentRoute<Name> {
  const route = use(NavigationRouteContext);
  return useMemo(() => {
    if (!route) return { name: '', path: '', params: {} };
    // The compiler checks the parameters where the route is opened, so they have the right types here.
    return {
      name: route.name,
      path: route.name,
      params: route.params as CurrentRoute<Name>['params'],
    };
  }, [route]);
}
