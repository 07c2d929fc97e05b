import { useMemo } from 'react';
import { INTERNAL_ERROR } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';
import { useStatus } from '@/services/status';

/** Tells that a card's PIN or status could not be changed; what the server says of it stays unsaid. */
export function useCardFailure() {
  const { addError, removeErrors } = useStatus();

  return useMemo(() => {
    const tell = (message: string) => (failure: unknown) => {
      const count = Math.max(graphQLErrorsOf(failure).length, 1);
      for (let told = 0; told < count; told += 1) addError({ message, isVorna: true });
    };
    return {
      /** What an earlier try came to is not for the next one. */
      forgetFailures: removeErrors,
      tellPinFailure: tell(
        'Não foi possível alterar a senha do cartão, tente novamente mais tarde!',
      ),
      tellActivationFailure: tell(INTERNAL_ERROR),
    };
  }, [addError, removeErrors]);
}
