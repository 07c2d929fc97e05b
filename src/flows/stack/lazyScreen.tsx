import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/theme';
import { MissingScreen } from './MissingScreen';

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

  // A failed load is tried again, and told of, when the screen opens.
  const preload = () => arrive().then(nothing, nothing);
  return Object.assign(Screen, { preload });
}

/** In browsers, code comes over the network; any other failure is the code's own. */
const isUnreachable = (reason: unknown) =>
  reason instanceof Error && reason.name === 'AsyncRequireError';

const nothing = () => undefined;

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: theme.v2.palette.neutral.white },
});
