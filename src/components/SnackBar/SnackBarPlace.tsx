import { createContext, use, useEffect, useId } from 'react';
import type { SnackBarAlert } from '@/services/status';
import { SnackBars } from './SnackBars';

interface Places {
  alerts: readonly SnackBarAlert[];
  /** The place that shows the messages now. */
  top?: string;
  /** Adds a place above the others. Gives a function that removes it. */
  enter: (place: string) => () => void;
}

export const PlacesContext = createContext<Places>({ alerts: [], enter: () => () => undefined });

/** Shows the messages in a window that covers the rest of the app, which would hide them. */
export const SnackBarPlace = () => {
  const { alerts, top, enter } = use(PlacesContext);
  const place = useId();
  useEffect(() => enter(place), [place, enter]);
  return top === place && <SnackBars alerts={alerts} />;
};
