import { useExclusive } from '@/services/exclusive';
import { watchRequests } from '@/services/graphql/requests';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useIsOpen } from '@/services/timing';

/** The button's label while it sends. The blank keeps the button's height, and only the spinner is seen. */
export const NO_LABEL = '\u00a0';

/**
 * Sends a request, but never two at once. After an answer the confirmation opens. After a failure the user
 * is told and can try again. `send` gets a function that tells whether the person has signed out: then it
 * must send nothing more, because that would be done in the name of the next person.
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
