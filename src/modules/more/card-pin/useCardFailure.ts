import { useMemo } from 'react';
import { INTERNAL_ERROR } from '@/services/connectivity';
import { graphQLErrorsOf } from '@/services/graphql';
import { useStatus } from '@/services/status';

/** Tells the user that a card's PIN or status could not be changed. The server's own text is not shown. */
export function useCardFailure() {
  const { addError } = useStatus();

  return useMemo(() => {
    const tell = (message: string) => (failure: unknown) => {
      const count = Math.max(graphQLErrorsOf(failure).length, 1);
      for (let told = 0; told < count; told += 1) addError({ message, isVorna: true });
    };
    return {
      tellPinFailure: tell(
        'Não foi possível alterar a senha do cartão, tente novamente mais tarde!',
      ),
      tellActivationFailure: tell(INTERNAL_ERROR),
    };
  }, [addError]);
}
