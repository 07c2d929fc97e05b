import { useAppState } from './AppState';

/** Who opened a screen that is borrowed by another flow, and where it leads back to. */
export function useRouteContext() {
  const { routeContext, saveRouteContext } = useAppState();
  return { routeContext, saveRouteContext };
}
