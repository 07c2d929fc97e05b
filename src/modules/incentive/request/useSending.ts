import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { watchRequests } from '@/services/session-reset';
import { useStatement } from '@/services/statement';
import { useStatus } from '@/services/status';

/** The button's label while it sends. The blank keeps the button's height, and only the spinner is seen. */
export const NO_LABEL = '\u00a0';

type Request<Item> = {
  /** The name of the lock, which stays taken when the form is left. */
  lock: string;
  /**
   * Gives the items that the service doesn't have yet. It may have some of them, because the answer to an
   * earlier request was lost. Undefined if the user has to decide first; a message has said so.
   */
  findUnsent: () => Promise<readonly Item[] | undefined>;
  /**
   * Requests the incentive for the items. `hasLeft` tells whether the person has signed out: then it must
   * send nothing more, because that would be done in the name of the next person.
   */
  send: (items: readonly Item[], hasLeft: () => boolean) => Promise<unknown>;
};

/**
 * Requests the incentive once for each item, and always tells how it ended. The confirmation opens only if
 * the user still sees the form.
 */
export function useSending<Item>({ lock, findUnsent, send }: Request<Item>) {
  const { navigate, isFocused } = useNavigation();
  const { addApiError, addSuccess } = useStatus();
  const { handleRefreshExtract } = useStatement();

  const deliver = async (hasLeft: () => boolean) => {
    const items = await findUnsent();
    if (!items) return undefined;
    if (items.length === 0) return true;
    const answer = await send(items, hasLeft).catch(() => undefined);
    return Boolean(answer) || (!hasLeft() && (await findUnsent())?.length === 0);
  };

  return useExclusive(
    async () => {
      const hasLeft = watchRequests();
      const isSent = await deliver(hasLeft).catch(() => false);
      if (isSent === undefined || hasLeft()) return;
      if (!isSent) {
        const message = isFocused()
          ? 'Ocorreu um erro, por favor tente novamente.'
          : 'Não foi possível enviar sua solicitação de incentivo. Tente novamente.';
        return addApiError({ message, isVorna: true });
      }
      if (isFocused()) return navigate('incentive/documentsSentConfirm');
      handleRefreshExtract(true);
      addSuccess({ message: 'Seus documentos foram enviados para análise.', isVorna: true });
    },
    { lock },
  );
}
