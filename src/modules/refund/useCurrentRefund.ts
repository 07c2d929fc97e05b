import { useCallback, useState } from 'react';
import type { CurrentRefund } from '@/records/refund';
import { useBeneficiaryService } from '@/services/beneficiary';
import { useFocusEffect } from '@/services/navigation';
import { readRefund } from '@/services/refund';

type State = { readonly currentRefund: Partial<CurrentRefund>; readonly loading: boolean };

/**
 * The request that the user is filling in. It is read again at each return to the screen. Until then, and
 * if it can't be read, it is empty.
 */
export function useCurrentRefund() {
  const [{ beneficiary }] = useBeneficiaryService();
  const owner = beneficiary.profile?.id;
  const [state, setState] = useState<State>({ currentRefund: {}, loading: true });

  const getCurrentRefundFromDatabase = useCallback(async () => {
    const currentRefund = await readRefund(owner);
    setState({ currentRefund, loading: false });
    return currentRefund;
  }, [owner]);

  useFocusEffect(
    useCallback(() => {
      getCurrentRefundFromDatabase();
    }, [getCurrentRefundFromDatabase]),
  );

  return { ...state, getCurrentRefundFromDatabase };
}
