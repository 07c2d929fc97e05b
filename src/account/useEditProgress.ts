import { useMemo, useRef, useState } from 'react';
import { graphQLErrorsOf } from '@/graphql';
import { useStatus } from '@/status';

export const GENERAL_ERROR = 'Ooops, algo deu errado! Tente novamente mais tarde.';

export type EditProgress = ReturnType<typeof useEditProgress>[1];

/** Where the one edit of a screen stands, and how its failures are told. */
export const useEditProgress = () => {
  const [loading, setLoading] = useState(false);
  const [isInChangingPasswordProcess, setIsChangingPassword] = useState(false);
  const [isCurrentPasswordError, setIsCurrentPasswordError] = useState(false);
  const isRunning = useRef(false);
  const { addError } = useStatus();

  const progress = useMemo(() => {
    const showFirstError = (failure: unknown) => {
      const message = graphQLErrorsOf(failure)[0]?.message;
      addError({ message: message || GENERAL_ERROR });
      return Boolean(message);
    };

    return {
      /** Runs the request unless another one is running: a second tap sends nothing. */
      runAlone: async (request: () => Promise<void>) => {
        if (isRunning.current) return;
        await track(request);
      },
      run: track,
      setIsChangingPassword,
      setIsCurrentPasswordError,
      showFirstError,
      /** The same; a server that gave a reason refused the current password. */
      showPasswordError: (failure: unknown) => {
        if (showFirstError(failure)) setIsCurrentPasswordError(true);
      },
    };

    async function track(request: () => Promise<void>) {
      isRunning.current = true;
      setLoading(true);
      try {
        await request();
      } finally {
        isRunning.current = false;
        setLoading(false);
      }
    }
  }, [addError]);

  return [{ loading, isInChangingPasswordProcess, isCurrentPasswordError }, progress] as const;
};
