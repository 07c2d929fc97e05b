import { useState } from 'react';
import { useExclusive } from '@/services/exclusive';
import { REFUND_FAILURE } from '@/services/refund';
import { useStatus } from '@/services/status';
import { BottomSheetConfirmRemove } from './components/BottomSheetConfirmRemove';

/**
 * Asks the user to confirm, then removes something from the request and reads the request again. The
 * caller has to draw the sheet that asks.
 */
export function useRemoval<Item extends object>(
  remove: (item: Item) => Promise<boolean>,
  reload: () => Promise<unknown>,
) {
  const { addError } = useStatus();
  const [item, askToRemove] = useState<Item>();
  const close = () => askToRemove(undefined);
  const [confirm] = useExclusive(async () => {
    close();
    if (!item) return;
    if (!(await remove(item))) addError({ message: REFUND_FAILURE });
    await reload();
  });
  const sheet = (
    <BottomSheetConfirmRemove
      show={Boolean(item)}
      onRemove={confirm}
      onCancel={close}
      onClose={close}
    />
  );
  return { askToRemove, sheet };
}
