import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { location } from '@/platform/location';
import type { Coordinates } from '@/platform/map';
import { network } from '@/platform/network';
import { useExclusive } from '@/services/exclusive';
import { hasLocationPermission, requestLocationPermission } from '@/services/location';
import { useStatus } from '@/services/status';
import { useLatest, within } from '@/services/timing';

/** How many milliseconds the map waits for the position before it searches without it. */
const PATIENCE = 4000;

/** How many milliseconds the phone has to give a newer position. After that the known one is used. */
const SOON = 2000;

interface Listeners {
  onAsk: () => void;
  /** Called when the position is known, which can take long. */
  onPosition: (position: Coordinates) => void;
}

/**
 * Asks for the user's position when the map opens, and again when the user comes back from the phone's
 * settings and has allowed it there.
 */
export function useUserPosition(listeners: Listeners) {
  const { addError, addWarning, removeErrors } = useStatus();
  const hasComplained = useRef(false);
  const latest = useLatest(listeners);
  const position = useRef<Coordinates>(undefined);
  const isOpen = useRef(true);
  /** Whether the map still waits for the user's position before its first search. */
  const [isAwaited, setIsAwaited] = useState(true);
  const [isRefusalShown, showRefusal] = useState(false);

  const lookForPosition = async () => {
    // Removes the message of an earlier try, but no newer messages.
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
  };
  const [ask] = useExclusive(lookForPosition, { keepsErrors: true });

  const locate = useCallback(() => {
    latest.current.onAsk();
    void ask();
  }, [latest, ask]);

  useEffect(() => {
    isOpen.current = true;
    locate();
    const returns = AppState.addEventListener('change', async (state) => {
      // The app also becomes active when the system's question for the permission closes.
      if (state === 'active' && !position.current && (await hasLocationPermission())) locate();
    });
    return () => {
      isOpen.current = false;
      returns.remove();
    };
  }, [locate]);

  /** Gives the user's present position, or the last known one if the phone takes too long. */
  const renew = useCallback(async () => {
    const found = location.getPosition(accuracy).catch(() => undefined);
    position.current = (await within(SOON, found)) ?? position.current;
    return position.current;
  }, []);

  const hideRefusal = useCallback(() => showRefusal(false), []);
  return { position, locate, renew, isAwaited, isRefusalShown, hideRefusal };
}

/** `failure` tells whether the phone refused the request ("CATCH") or found no position ("ERR"). */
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
