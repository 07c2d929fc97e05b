import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { MissingScreen } from './MissingScreen';

/**
 * A screen or stack whose code is loaded when it is first opened, or earlier by `preload`:
 * `lazyScreen(() => import('./screens/Login'), 'Login')`. Loaded code is shown at once.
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

  // Doesn't use `Suspense`, which shows its placeholder for at least a third of a second.
  // biome-ignore lint/correctness/noComponentHookFactories: it is made once, at a module's top level
  const Screen = () => {
    const [Shown, show] = useState(() => Loaded);
    const [failure, fail] = useState<{ reason: unknown }>();
    useEffect(() => {
      if (Shown || failure) return;
      let isGone = false;
      arrive().then(
        (Arrived) => isGone || show(() => Arrived),
        (reason: unknown) => isGone || fail({ reason }),
      );
      return () => {
        isGone = true;
      };
    }, [Shown, failure]);

    if (Shown) return <Shown />;
    if (!failure) return <View style={styles.blank} />;
    if (!isUnreachable(failure.reason)) throw failure.reason;
    return <MissingScreen onRetry={() => fail(undefined)} />;
  };

  // Ignores failures: opening the screen tries again and reports them.
  const preload = () => arrive().then(nothing, nothing);
  return Object.assign(Screen, { preload });
}

/** Whether the code could not be loaded over the network. Other failures are errors in the code. */
const isUnreachable = (reason: unknown) =>
  reason instanceof Error && reason.name === 'AsyncRequireError';

const nothing = () => undefined;

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: theme.v2.palette.neutral.white },
});
