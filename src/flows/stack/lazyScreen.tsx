import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';

/**
 * A screen, or a whole stack, whose code is loaded when it is first opened, or before by `preload`:
 * `lazyScreen(() => import('./screens/Login'), 'Login')`. What is there already is drawn at once.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) {
  let Loaded: ComponentType | undefined;
  const arrive = async () => {
    Loaded ??= (await load())[name];
    return Loaded;
  };

  // Not by `Suspense`, which keeps a placeholder on the screen for a third of a second at least.
  // biome-ignore lint/correctness/noComponentHookFactories: it is made once, at a module's top level
  const Screen = () => {
    const [Shown, show] = useState(() => Loaded);
    const [failure, fail] = useState<{ reason: unknown }>();
    useEffect(() => {
      if (Shown) return;
      let isGone = false;
      arrive().then(
        (Arrived) => isGone || show(() => Arrived),
        (reason: unknown) => isGone || fail({ reason }),
      );
      return () => {
        isGone = true;
      };
    }, [Shown]);

    if (failure) throw failure.reason;
    return Shown ? <Shown /> : <View style={styles.blank} />;
  };

  // A failed load is tried again, and told of, when the screen opens.
  const preload = () => arrive().then(nothing, nothing);
  return Object.assign(Screen, { preload });
}

const nothing = () => undefined;

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: theme.v2.palette.neutral.white },
});
