import { type ComponentType, lazy, useState } from 'react';

/**
 * A screen, or a whole stack, whose code is loaded when it is first opened, or before by `preload`:
 * `lazyScreen(() => import('./screens/Login'), 'Login')`.
 * It is drawn below a `ScreenLayout`, which covers the wait.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) {
  let Loaded: ComponentType | undefined;
  const arrive = async () => {
    Loaded = (await load())[name];
    return { default: Loaded };
  };
  const Awaited = lazy(arrive);

  /** What is there already is drawn at once, without a blank frame. */
  // biome-ignore lint/correctness/noComponentHookFactories: it is made once, at a module's top level
  const Screen = () => {
    const [Shown] = useState<ComponentType>(() => Loaded ?? Awaited);
    return <Shown />;
  };
  // A failed load is tried again, and told of, when the screen opens.
  const preload = () => void arrive().catch(() => undefined);
  return Object.assign(Screen, { preload });
}
