/*
 * Switches a card between blocked and active through a request, and lays the new status over the
 * card that the caller knows. The caller's `onDone` runs last, with the card's id, and is the
 * place to load the card again.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { WalletCard } from '@/records/card';
import { useExclusive } from '@/services/exclusive';
import { useStatus } from '@/services/status';
import { useLatest } from '@/services/timing';
import { changeCardStatus } from '@/services/wallet';

/** Blocks and unblocks a card. The returned card has its new status before its data are loaded again. */
export function useCardBlocking(known: WalletCard | undefined, onDone: (id: string) => void) {
  const client = useApolloClient();
  const { addError, addSuccess } = useStatus();
  const latest = useLatest(known);
  const [change, setChange] = useState<{ of: WalletCard | undefined; status: string }>();
  // Compared by identity: once the caller passes another card object, the local status no longer
  // applies and the loaded one counts.
  const card = known && change?.of === known ? { ...known, status: change.status } : known;
  const isBlocked = card?.status === 'blocked';

  const [handleBlockUnblockCard, isLoadingRequest] = useExclusive(
    async () => {
      const id = card?.id;
      if (!id) return;
      const verb = isBlocked ? 'desbloquear' : 'bloquear';
      try {
        await changeCardStatus(client, { newStatus: isBlocked ? 'ACTIVE' : 'BLOCKED', id });
      } catch {
        // After a failure neither the local status nor `onDone` is touched, so the card keeps the
        // status it had.
        addError({ message: `Houve um erro ao ${verb} o cartão. Tente novamente `, isVorna: true });
        return;
      }
      // Tied to the card in `latest`, because `known` in this closure dates from the press. If the
      // card was loaded again during the request, the old object would fail the comparison above
      // and the new status would not show.
      setChange({ of: latest.current, status: isBlocked ? 'active' : 'blocked' });
      const outcome = isBlocked ? 'desbloqueado' : 'bloqueado';
      addSuccess({ message: `Cartão  ${outcome} com sucesso!`, isVorna: true });
      onDone(id);
    },
    { lock: `card-${card?.id}` },
  );

  return { card, isBlocked, handleBlockUnblockCard, isLoadingRequest };
}
