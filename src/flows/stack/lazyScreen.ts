import { type ComponentType, lazy } from 'react';

/**
 * A screen, or a whole stack, whose code is loaded when it is first opened, or before by `preload`:
 * `lazyScreen(() => import('./screens/Login'), 'Login')`.
 * It is drawn below a `ScreenLayout`, which covers the wait.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) {
  const screen = lazy(async () => ({ default: (await load())[name] }));
  // A failed load is tried again, and told of, when the screen opens.
  const preload = () => void load().catch(() => undefined);
  return Object.assign(screen, { preload });
}
