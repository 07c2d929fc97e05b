import { watchRequests } from '@/services/graphql/requests';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useExclusive, useIsOpen } from '@/services/timing';

/** Stands in the button while it sends, beside the spinner, and keeps its height. */
export const NO_LABEL = '\u00a0';

/**
 * Sends a request once at a time. An answer leads to the confirmation; whatever fails is told of, and
 * can be sent again. `send` learns whether the person has signed out meanwhile: what it asked for then
 * would be asked for in the name of the next one.
 */
export function useSending(send: (hasLeft: () => boolean) => Promise<unknown>) {
  const { navigate } = useNavigation();
  const { addApiError, removeErrors } = useStatus();
  const isOpen = useIsOpen();
  return useExclusive(async () => {
    removeErrors();
    const hasLeft = watchRequests();
    const answer = await send(hasLeft).catch(() => undefined);
    if (hasLeft()) return;
    if (!answer) {
      return addApiError({ message: 'Ocorreu um erro, por favor tente novamente.', isVorna: true });
    }
    if (isOpen.current) navigate('incentive/documentsSentConfirm');
  });
}
