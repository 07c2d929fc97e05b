import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { REFUND_FAILURE } from '@/services/refund';
import { useStatus } from '@/services/status';

/**
 * Saves a step of the request and then calls `then`. Ignores the second of two taps. Doesn't call `then`
 * if saving fails or the user has left the screen.
 */
export function useSave<Args extends unknown[]>(
  save: (...args: Args) => Promise<boolean>,
  then: (...args: Args) => void,
) {
  const { isFocused } = useNavigation();
  const { addError } = useStatus();
  return useExclusive(async (...args: Args) => {
    if (!isFocused()) return;
    if (!(await save(...args))) return addError({ message: REFUND_FAILURE });
    if (isFocused()) then(...args);
  });
}
