import { useEffect } from 'react';
import { usePermissions } from '@/components/CameraPage';
import { useNavigation } from '@/services/navigation';

/** The search screen of each interface. The interface's bar-code screens send it the code. */
export type SearchRoute = 'medications/search' | 'medications/search-vorna';

/** Opens the search with the code that the camera has read, or to tell that the camera may not be used. */
export function useBarCodeSearch(search: SearchRoute) {
  const { navigate, reset, isFocused } = useNavigation();
  const granted = usePermissions(['camera']);
  const isRefused = granted.includes(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the search is opened only once
  useEffect(() => {
    if (isRefused) navigate(search, { hasCameraPermission: false });
  }, [isRefused]);

  return {
    /** Whether the camera may be used. */
    isReady: granted.length > 0 && !isRefused,
    handlerEanTerm(term: string) {
      // The camera reads more codes until its screen is closed. Only the first one counts.
      if (isFocused()) navigate(search, { term });
    },
    close: () => reset({ index: 0, routes: [{ name: search }] }),
  };
}
