/*
 * Wraps two signals in a promise: one asks LivenessProvider to show the check, the other brings
 * back the status that resolves it.
 */
import { useCallback, useState } from 'react';
import { LivenessEvents, type LivenessOpening, livenessEvent } from './livenessEvent';
import type { LivenessStatus } from './types';

export type LivenessRequest = Omit<LivenessOpening, 'purpose'> & { purpose?: string };

const { OpenedEvent, VerifyStatus } = LivenessEvents;

/** Starts a facial check above the current screen. It always ends with a status. */
export const useLiveness = () => {
  const [loading, setLoading] = useState(false);

  const verifyLivenessAsync = useCallback(
    ({ purpose = 'creditprocess', ...request }: LivenessRequest): Promise<LivenessStatus> =>
      new Promise((resolve) => {
        setLoading(true);
        // Subscribes before asking, so that even an immediate status is heard. A status names no
        // check, so all callers waiting at that moment get the same one.
        const stopListening = livenessEvent[VerifyStatus].subscribe((status) => {
          stopListening();
          setLoading(false);
          resolve(status);
        });
        livenessEvent[OpenedEvent].tell({ purpose, ...request });
      }),
    [],
  );

  return { verifyLivenessAsync, loading };
};
