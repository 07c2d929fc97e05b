import { CONNECTION_ERROR, useInitializingAccess } from '@/services/connectivity';
import { useStatus } from '@/services/status';
import { clearWhiteSpaces } from '@/services/text';

/** Searches when typing pauses, but only if the phone is online. The keyboard's search key always works. */
export function useSearchField(searchTerm: (text: string) => void) {
  const { isOnline } = useInitializingAccess();
  const { addError, removeErrors } = useStatus();
  const report = (text: string) => searchTerm(clearWhiteSpaces(text));
  return {
    onEnter: report,
    onChange(text: string) {
      if (isOnline) return report(text);
      removeErrors();
      addError({ message: CONNECTION_ERROR });
    },
  };
}
