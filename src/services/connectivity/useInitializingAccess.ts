import { useEffect, useState } from 'react';
import { network } from '@/platform/network';

export const CONNECTION_ERROR = 'Ooops, erro de conexão! Verifique sua conexão com a internet.';

/** Whether the phone is online. Until that is known, `isOnline` is undefined, which means offline. */
export function useInitializingAccess(): { isOnline: boolean | null | undefined } {
  const [isOnline, setIsOnline] = useState<boolean | null>();

  useEffect(() => network.subscribe(({ isConnected }) => setIsOnline(isConnected)), []);

  return { isOnline };
}
