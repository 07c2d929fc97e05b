import { useNavigation } from '@/services/navigation';
import { REFUND_FAILURE } from '@/services/refund';
import { useStatus } from '@/services/status';
import { useExclusive } from '@/services/timing';

/**
 * Saves a step of the request, and goes on by `then` once it is kept: of a double tap, the second one
 * does nothing, and whoever has left meanwhile is led nowhere. After a failed save the screen stays.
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
