import { useState } from 'react';
import { useStatus } from '@/services/status';
import { getItem, removeItem, setItem } from '@/services/storage';

const COUNTER = 'attemptsFailed';
const LIMIT = 3;
const LOCK_TIME = 60_000;

interface RetryOptions {
  onRetry?: (attempts: number) => void;
  goBackTo?: () => void;
  callBackWhenGoBack?: () => void;
}

/** Counts the retries on all error screens together, and locks the button after too many. */
export function useRetryLimit({ onRetry, goBackTo, callBackWhenGoBack }: RetryOptions) {
  const { addWarning, removeErrors } = useStatus();
  const [isEnabled, setEnabled] = useState(true);

  const lock = () => {
    // Runs even if this screen has been left by then, so that the count starts again.
    setTimeout(() => {
      storeCount(0);
      setEnabled(true);
    }, LOCK_TIME);
    addWarning({
      message: 'Você atingiu o seu limite de tentativas. Por favor, tente novamente mais tarde.',
    });
    setEnabled(false);
  };

  const retry = async () => {
    if (!isEnabled) return;
    removeErrors();
    removeItem('statement-data').catch(() => undefined);
    try {
      const attempts = (await readCount()) + 1;
      storeCount(attempts);
      if (attempts > LIMIT) {
        lock();
        callBackWhenGoBack?.();
        if (goBackTo) return goBackTo();
      }
      onRetry?.(attempts);
    } catch {
      // The button stays active, so the user can press it again.
    }
  };

  return { isEnabled, retry };
}

/** Starts from 0 if the stored count can't be read. Otherwise the button would never work again. */
async function readCount(): Promise<number> {
  try {
    const quantity: unknown = JSON.parse((await getItem(COUNTER)) ?? '{}').quantity;
    return typeof quantity === 'number' && Number.isFinite(quantity) ? quantity : 0;
  } catch {
    return 0;
  }
}

function storeCount(quantity: number) {
  setItem(COUNTER, JSON.stringify({ quantity })).catch(() => undefined);
}
