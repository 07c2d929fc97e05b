import { useMemo, useState } from 'react';
import { GENERAL_ERROR } from '@/services/connectivity';
import { useExclusive } from '@/services/exclusive';
import { graphQLErrorsOf } from '@/services/graphql';
import { useStatus } from '@/services/status';

export type EditProgress = ReturnType<typeof useEditProgress>[1];

/** The state of a screen's running edit, and functions that tell the user its result. */
export const useEditProgress = (isVorna: boolean) => {
  const [isInChangingPasswordProcess, setIsChangingPassword] = useState(false);
  const [isCurrentPasswordError, setIsCurrentPasswordError] = useState(false);
  const { addError, addSuccess } = useStatus();
  const [runAlone, loading] = useExclusive((edit: () => Promise<void>) => edit(), {
    lock: 'account-edit',
  });

  const progress = useMemo(() => {
    const showFirstError = (failure: unknown) => {
      const message = graphQLErrorsOf(failure)[0]?.message;
      addError({ message: message || GENERAL_ERROR, isVorna });
      return Boolean(message);
    };

    return {
      /** Runs an edit, unless another edit is still running. So a second tap sends nothing. */
      runAlone,
      setIsChangingPassword,
      setIsCurrentPasswordError,
      showFirstError,
      showSuccess: (message: string, autoHideDuration?: number) =>
        addSuccess({ message, autoHideDuration, isVorna }),
      /** Shows the error. If the server gave a reason, it has refused the current password. */
      showPasswordError: (failure: unknown) => {
        if (showFirstError(failure)) setIsCurrentPasswordError(true);
      },
    };
  }, [runAlone, addError, addSuccess, isVorna]);

  return [{ loading, isInChangingPasswordProcess, isCurrentPasswordError }, progress] as const;
};
