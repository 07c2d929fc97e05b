import { type ComponentType, lazy } from 'react';

/**
 * A screen, or a whole stack, whose code is loaded when it is first opened:
 * `lazyScreen(() => import('./screens/Login'), 'Login')`.
 * It is drawn below a `ScreenLayout`, which covers the wait.
 */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) => lazy(async () => ({ default: (await load())[name] }));
