import { useEffect, useState } from 'react';
import { network, type ReachabilityProbe } from '@/platform/network';
import { settings } from '@/settings';

export const CONNECTION_ERROR = 'Ooops, erro de conexão! Verifique sua conexão com a internet.';

/** Whether the phone is online. Until that is known, `isOnline` is undefined, which means offline. */
export function useInitializingAccess(): { isOnline: boolean | null | undefined } {
  const [isOnline, setIsOnline] = useState<boolean | null>();

  useEffect(() => {
    network.configure(probe);
    return network.subscribe(({ isConnected }) => setIsOnline(isConnected));
  }, []);

  return { isOnline };
}

const probe: ReachabilityProbe = {
  url: settings.CONNECTIVITY_PROBE_URL,
  status: 204,
  reachableInterval: 60_000,
  unreachableInterval: 5_000,
  timeout: 15_000,
};
