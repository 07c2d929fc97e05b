import { useCallback, useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { useFocusEffect } from '@/services/navigation';
import {
  filterPrescriptionsNotSent,
  filterUnchecked,
  findWaiting,
  type PrescriptionRecord,
  useSending,
} from '@/services/prescriptions';
import { useFamily } from '../useFamily';

/** The person's pictures that wait here, read anew on each return and at the end of a sending. */
export function useWaitingPictures(sale: CurrentSale | null) {
  const { cpf } = useFamily();
  const [records, setRecords] = useState<readonly PrescriptionRecord[]>();
  const running = useSending();

  const reload = useCallback(async () => setRecords(await findWaiting(cpf, sale)), [cpf, sale]);
  useFocusEffect(
    useCallback(() => {
      if (!running) void reload();
    }, [running, reload]),
  );
  const toSend = [filterPrescriptionsNotSent, filterUnchecked].flatMap((filter) =>
    filter(records ?? []),
  );
  return {
    records,
    reload,
    /** There is something to send, be it after its check. */
    hasWaiting: toSend.length > 0,
  };
}
