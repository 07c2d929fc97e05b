import { useEffect, useState } from 'react';
import { AppState } from 'react-native';

const SECOND = 1000;

/**
 * The phone's time in milliseconds, updated each second. Also updated when the user returns to the app,
 * because timers stop while the app is in the background.
 */
export function useNow(isNeeded = true): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!isNeeded) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const tick = () => {
      clearTimeout(timer);
      timer = setTimeout(tick, SECOND - (Date.now() % SECOND));
      setNow(Date.now());
    };
    tick();
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') tick();
    });
    return () => {
      clearTimeout(timer);
      returns.remove();
    };
  }, [isNeeded]);

  return now;
}
