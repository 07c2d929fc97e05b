import { useMemo, useState } from 'react';
import { GENERAL_ERROR } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';
import { useStatus } from '@/services/status';
import { useExclusive } from '@/services/timing';

export type EditProgress = ReturnType<typeof useEditProgress>[1];

/** Where the one edit of a screen stands, and how its outcome is told. */
export const useEditProgress = (isVorna: boolean) => {
  const [isInChangingPasswordProcess, setIsChangingPassword] = useState(false);
  const [isCurrentPasswordError, setIsCurrentPasswordError] = useState(false);
  const { addError, addSuccess, removeErrors } = useStatus();
  const [runAlone, loading] = useExclusive((edit: () => Promise<void>) => {
    removeErrors();
    return edit();
  });

  const progress = useMemo(() => {
    const showFirstError = (failure: unknown) => {
      const message = graphQLErrorsOf(failure)[0]?.message;
      addError({ message: message || GENERAL_ERROR, isVorna });
      return Boolean(message);
    };

    return {
      /** Runs an edit unless another one is running: a second tap sends nothing. */
      runAlone,
      setIsChangingPassword,
      setIsCurrentPasswordError,
      showFirstError,
      showSuccess: (message: string, autoHideDuration?: number) =>
        addSuccess({ message, autoHideDuration, isVorna }),
      /** The same; a server that gave a reason refused the current password. */
      showPasswordError: (failure: unknown) => {
        if (showFirstError(failure)) setIsCurrentPasswordError(true);
      },
    };
  }, [runAlone, addError, addSuccess, isVorna]);

  return [{ loading, isInChangingPasswordProcess, isCurrentPasswordError }, progress] as const;
};
