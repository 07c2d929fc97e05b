import { useLeaveIfExpired } from '@/flows/route-guard';
import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { watchRequests } from '@/services/session-reset';
import { useStatement } from '@/services/statement';
import { useStatus } from '@/services/status';
import { listShops } from './listShops';

/** The button's label while it sends. The blank keeps the button's height, and only the spinner is seen. */
export const NO_LABEL = '\u00a0';

/** Gives whether the request was sent. Gives undefined if the form asks the user something first. */
type Send = () => Promise<boolean | undefined>;

/**
 * Requests the incentive for purchases in these shops, and always tells how it ended. The confirmation opens
 * only if the user still sees the form. Until the end, no form can send another request, because the app
 * could not tell the two apart.
 */
export function useSending(shops: readonly string[], send: Send) {
  const { navigate, isFocused } = useNavigation();
  const { addApiError, addSuccess } = useStatus();
  const { handleRefreshExtract } = useStatement();
  const leaveIfExpired = useLeaveIfExpired();

  return useExclusive(
    async () => {
      const hasLeft = watchRequests();
      const isSent = await send().catch(() => false);
      const isAsking = isSent === undefined && isFocused();
      if (isAsking || hasLeft()) return;
      // If the session has ended, the form and the confirmation give way to the sign-in.
      const isInFront = isFocused() && !(await leaveIfExpired());
      const request = `solicitação de incentivo para ${listShops(shops)}`;
      if (!isSent) {
        const message = isInFront
          ? 'Ocorreu um erro, por favor tente novamente.'
          : `Não foi possível enviar sua ${request}. Tente novamente.`;
        return addApiError({ message, isVorna: true });
      }
      if (isInFront) return navigate('incentive/documentsSentConfirm');
      handleRefreshExtract(true);
      addSuccess({ message: `Sua ${request} foi enviada para análise.`, isVorna: true });
    },
    { lock: 'incentive' },
  );
}
