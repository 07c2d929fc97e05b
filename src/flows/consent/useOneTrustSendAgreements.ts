/*
 * Sends one receipt at a time and exposes its progress as state. The shared promise lives in a
 * ref, which a second call sees at once, without waiting for a render.
 */
import { useCallback, useRef, useState } from 'react';
import { sendOneTrustAgreement } from './consentReceipt';

const idle = { isLoading: false, isError: false, error: '' };

/** Sends the consent to a facial check. A second call during a request waits for the same receipt. */
export const useOneTrustSendAgreements = () => {
  const [state, setState] = useState(idle);
  const running = useRef<Promise<void>>(undefined);

  const mutateAsync = useCallback((person: { identifier: string }): Promise<void> => {
    const send = async () => {
      setState({ ...idle, isLoading: true });
      try {
        await sendOneTrustAgreement(person);
        setState(idle);
      } catch (failure) {
        const message = failure instanceof Error ? failure.message : '';
        setState({ isLoading: false, isError: true, error: message || 'An error occurred' });
        throw failure;
      } finally {
        running.current = undefined;
      }
    };
    // `send` runs up to its `await` before this assignment, and its `finally` comes later, so the
    // clearing can't be overwritten. A joining call's `person` is ignored.
    running.current ??= send();
    return running.current;
  }, []);

  return { mutateAsync, ...state };
};
