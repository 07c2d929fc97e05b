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

/** Counts the retries of all error screens together and locks this one when they are too many. */
export function useRetryLimit({ onRetry, goBackTo, callBackWhenGoBack }: RetryOptions) {
  const { addWarning } = useStatus();
  const [isEnabled, setEnabled] = useState(true);

  const lock = () => {
    // The count starts again even when this screen is gone by then.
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
      // The button stays; the user can press it again.
    }
  };

  return { isEnabled, retry };
}

/** A counter that can't be read counts as absent, or the button would never work again. */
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
