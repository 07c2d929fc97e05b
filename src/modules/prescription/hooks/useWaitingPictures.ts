import { useCallback, useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { useFocusEffect } from '@/services/navigation';
import { findWaiting, type PrescriptionRecord, useSending } from '@/services/prescriptions';
import { useFamily } from './useFamily';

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
  return { records, reload };
}
