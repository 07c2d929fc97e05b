import { CONNECTION_ERROR, useInitializingAccess } from '@/services/connectivity';
import { useStatus } from '@/services/status';
import { clearWhiteSpaces } from '@/services/text';

/** What both search fields do with a text: after a pause it is handed on only while there is a connection. */
export function useSearchField(searchTerm: (text: string) => void) {
  const { isOnline } = useInitializingAccess();
  const { addError } = useStatus();
  const report = (text: string) => searchTerm(clearWhiteSpaces(text));
  return {
    onEnter: report,
    onChange: (text: string) => (isOnline ? report(text) : addError({ message: CONNECTION_ERROR })),
  };
}
