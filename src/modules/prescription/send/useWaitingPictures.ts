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

/** Reads the person's unsent pictures when the screen is shown, and again after pictures were sent. */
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
    /** Whether there are pictures to send, including those that have to be checked first. */
    hasWaiting: toSend.length > 0,
  };
}
