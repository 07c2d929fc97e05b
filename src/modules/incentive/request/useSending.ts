import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useExclusive, useIsOpen } from '@/services/timing';

/** Stands in the button while it sends, beside the spinner, and keeps its height. */
export const NO_LABEL = '\u00a0';

/**
 * Sends a request once at a time. An answer leads to the confirmation; whatever fails is told of, and
 * can be sent again.
 */
export function useSending(send: () => Promise<unknown>) {
  const { navigate } = useNavigation();
  const { addApiError, removeErrors } = useStatus();
  const isOpen = useIsOpen();
  return useExclusive(async () => {
    removeErrors();
    const answer = await send().catch(() => undefined);
    if (!answer) {
      return addApiError({ message: 'Ocorreu um erro, por favor tente novamente.', isVorna: true });
    }
    if (isOpen.current) navigate('incentive/documentsSentConfirm');
  });
}
