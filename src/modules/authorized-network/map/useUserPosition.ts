import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { location } from '@/platform/location';
import type { Coordinates } from '@/platform/map';
import { network } from '@/platform/network';
import { hasLocationPermission, requestLocationPermission } from '@/services/location';
import { useStatus } from '@/services/status';
import { useExclusive, useLatest, within } from '@/services/timing';

/** After so many milliseconds the map no longer waits for the position. */
const PATIENCE = 4000;

/** A known position is corrected only if a newer one comes within so many milliseconds. */
const SOON = 2000;

interface Listeners {
  onAsk: () => void;
  /** May come long after. */
  onPosition: (position: Coordinates) => void;
}

/**
 * Asks where the user is when the map opens, and once more when the user is back from allowing it in
 * the settings.
 */
export function useUserPosition(listeners: Listeners) {
  const { addError, addWarning, removeErrors } = useStatus();
  const hasComplained = useRef(false);
  const latest = useLatest(listeners);
  const position = useRef<Coordinates>(undefined);
  const isOpen = useRef(true);
  /** The map may yet begin at the user's position. */
  const [isAwaited, setIsAwaited] = useState(true);
  const [isRefusalShown, showRefusal] = useState(false);

  const [ask] = useExclusive(async () => {
    // What was said of an earlier try goes; what is said from now on stays.
    if (hasComplained.current) removeErrors();
    hasComplained.current = false;
    if (await network.isInAirplaneMode().catch(() => false)) {
      addWarning({ message: AIRPLANE_MODE });
    }
    const isPermitted = await requestLocationPermission();
    showRefusal(!isPermitted);
    const patience = setTimeout(() => setIsAwaited(false), isPermitted ? PATIENCE : 0);
    if (!isPermitted) return;
    const { found, failure } = await askPhone();
    if (!isOpen.current) return;
    position.current = found;
    hasComplained.current = !found;
    if (found) latest.current.onPosition(found);
    else addError({ message: `${NOT_FOUND} => ${failure}` });
    clearTimeout(patience);
    setIsAwaited(false);
  });

  const locate = useCallback(() => {
    latest.current.onAsk();
    void ask();
  }, [latest, ask]);

  useEffect(() => {
    isOpen.current = true;
    locate();
    const returns = AppState.addEventListener('change', async (state) => {
      // The system's question leads here, too, when it closes: only a new permission is news.
      if (state === 'active' && !position.current && (await hasLocationPermission())) locate();
    });
    return () => {
      isOpen.current = false;
      returns.remove();
    };
  }, [locate]);

  /** Where the user is by now, if the phone tells it soon. */
  const renew = useCallback(async () => {
    const found = location.getPosition(accuracy).catch(() => undefined);
    position.current = (await within(SOON, found)) ?? position.current;
    return position.current;
  }, []);

  const hideRefusal = useCallback(() => showRefusal(false), []);
  return { position, locate, renew, isAwaited, isRefusalShown, hideRefusal };
}

/** The phone may know of no position, or not even take the question. */
async function askPhone() {
  let failure: 'CATCH' | 'ERR' = 'CATCH';
  try {
    const answer = location.getPosition(accuracy);
    failure = 'ERR';
    return { found: await answer };
  } catch {
    return { failure };
  }
}

const accuracy = { highAccuracy: false, timeout: 50_000, maximumAge: 30_000 };

const AIRPLANE_MODE =
  'Modo avião detectado, algumas funcionalidades não irão funcionar conforme o esperado.';
const NOT_FOUND = 'Ocorreu um erro ao buscar sua localização.';
