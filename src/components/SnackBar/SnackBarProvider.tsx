/*
 * Splits the queue over two contexts: one gives the app the methods that add messages, the other
 * gives each `SnackBarPlace` the messages and the current top place. The provider draws the bars
 * itself only while no place has entered.
 */
import { type PropsWithChildren, useCallback, useMemo, useState } from 'react';
import { SnackBarContext, useSnackBarQueue } from '@/services/status';
import { PlacesContext } from './SnackBarPlace';
import { SnackBars } from './SnackBars';

/** Holds the app's queue of messages and shows it above everything else. */
export const SnackBarProvider = ({ children }: PropsWithChildren) => {
  const { alerts, status } = useSnackBarQueue();
  const [places, setPlaces] = useState<readonly string[]>([]);
  // Must stay the same function between renders. The effect in `SnackBarPlace` depends on it, and
  // a new one would make places leave and enter again without end.
  const enter = useCallback((place: string) => {
    setPlaces((entered) => [...entered, place]);
    return () => setPlaces((entered) => entered.filter((other) => other !== place));
  }, []);
  const top = places.at(-1);
  const context = useMemo(() => ({ alerts, top, enter }), [alerts, top, enter]);

  return (
    <SnackBarContext value={status}>
      <PlacesContext value={context}>{children}</PlacesContext>
      {top === undefined && <SnackBars alerts={alerts} />}
    </SnackBarContext>
  );
};
