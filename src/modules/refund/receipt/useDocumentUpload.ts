import { useExclusive } from '@/services/exclusive';
import { useNavigation } from '@/services/navigation';
import { watchRequests } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { useHeldScreen } from '../useHeldScreen';

export const ATTACHED = 'Comprovante anexado com sucesso';

/**
 * Uploads a document of the request, then calls `then`. Meanwhile the screen has to show `LoadingDocument`,
 * and the user can't go back. If a push message has opened another screen, a message tells the end.
 */
export function useDocumentUpload<Result>(
  upload: (path: string) => Promise<Result>,
  then: (result: Result) => unknown,
) {
  const { isFocused } = useNavigation();
  const { addError, addSuccess } = useStatus();
  const [run, isUploading] = useExclusive(
    async (path: string) => {
      const hasLeft = watchRequests();
      try {
        const result = await upload(path);
        if (isFocused()) await then(result);
        else if (!hasLeft()) addSuccess({ message: ATTACHED });
      } catch {
        if (!hasLeft()) addError({ message: 'Erro ao anexar comprovante' });
      }
    },
    { lock: 'refund-upload' },
  );
  useHeldScreen(isUploading);
  return [run, isUploading] as const;
}
