import { useEffect, useRef } from 'react';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useExclusive } from '@/services/timing';

/** Stands in the button while it sends, beside the spinner, and keeps its height. */
export const NO_LABEL = '\u00a0';

/**
 * Sends a request once at a time. An answer leads to the confirmation; whatever fails is told of, and
 * can be sent again.
 */
export function useSending(send: () => Promise<unknown>) {
  const { navigate } = useNavigation();
  const { addApiError } = useStatus();
  const isOpen = useIsOpen();
  return useExclusive(async () => {
    const answer = await send().catch(() => undefined);
    if (!answer) {
      return addApiError({ message: 'Ocorreu um erro, por favor tente novamente.', isVorna: true });
    }
    if (isOpen.current) navigate('incentive/documentsSentConfirm');
  });
}

/** Whether the screen still lies in its stack, be it under another one. */
function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return isOpen;
}
