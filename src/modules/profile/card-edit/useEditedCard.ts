import { useEffect, useMemo, useState } from 'react';
import type { WalletCard } from '@/records/card';
import type { CardEdit } from '@/routes/profile';
import { useNavigation } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useCardsByAccountHolder } from '@/services/wallet';

/**
 * The cards that can be activated or get a new PIN, and the selected card. The first card is selected
 * until the user chooses another one.
 */
export function useEditedCard(type: CardEdit) {
  const { dataCards, isLoadingCards, errorCards, getCardsByHolder } = useCardsByAccountHolder();
  const { goBack } = useNavigation();
  const { addError, removeErrors } = useStatus();
  const [chosen, select] = useState<WalletCard>();

  useEffect(() => {
    getCardsByHolder();
  }, [getCardsByHolder]);

  const candidates = useMemo(
    () =>
      (isLoadingCards ? [] : (dataCards ?? [])).filter(
        ({ status }) => type !== 'activate-card' || status?.toLowerCase() === 'blocked',
      ),
    [dataCards, isLoadingCards, type],
  );

  const hasNothingToActivate =
    type === 'activate-card' &&
    !isLoadingCards &&
    !errorCards &&
    dataCards !== undefined &&
    candidates.length === 0;
  useEffect(() => {
    if (!hasNothingToActivate) return;
    removeErrors();
    addError({ message: 'Você não possui cartões para ativar.' });
    goBack();
  }, [hasNothingToActivate, addError, removeErrors, goBack]);

  return {
    candidates,
    selected: chosen ?? candidates[0],
    select,
    isLoading: isLoadingCards,
    /** Cards that were loaded before may still be shown. */
    hasFailed: errorCards && candidates.length === 0,
    reload: getCardsByHolder,
  };
}
