import { useEffect } from 'react';
import { usePermissions } from '@/components/CameraPage';
import { useNavigation } from '@/services/navigation';

/** The search of each interface, which gets what its bar-code screens have read. */
export type SearchRoute = 'medications/search' | 'medications/search-vorna';

/** Hands what the camera reads to the search, or that the camera may not be used. */
export function useBarCodeSearch(search: SearchRoute) {
  const { navigate, reset, isFocused } = useNavigation();
  const granted = usePermissions(['camera']);
  const isRefused = granted.includes(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(() => {
    if (isRefused) navigate(search, { hasCameraPermission: false });
  }, [isRefused]);

  return {
    /** The camera may be used. */
    isReady: granted.length > 0 && !isRefused,
    handlerEanTerm(term: string) {
      // The camera goes on reading until it is gone.
      if (isFocused()) navigate(search, { term });
    },
    close: () => reset({ index: 0, routes: [{ name: search }] }),
  };
}
