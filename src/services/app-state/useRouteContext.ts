import { useAppState } from './AppState';

/** For a screen that another feature uses: who opened it, and where it returns to. */
export function useRouteContext() {
  const { routeContext, saveRouteContext } = useAppState();
  return { routeContext, saveRouteContext };
}
