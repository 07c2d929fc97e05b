import { useApolloClient } from '@apollo/client/react';
import { MUTATION_BOOKMARK_ESTABLISHMENT } from '@/services/establishments';
import type { VariablesOf } from '@/services/graphql/schemas';
import { useStatus } from '@/services/status';
import { NOT_SAVED, refusalText } from './refusalText';

type Bookmark = NonNullable<VariablesOf<typeof MUTATION_BOOKMARK_ESTABLISHMENT>['bookmark']>;

export interface FavButtonProps {
  idEstablishment?: string | null;
  bookmarked?: boolean | null;
  /** The card whose favourites change. */
  cardNumber?: string | null;
}

const mutation = MUTATION_BOOKMARK_ESTABLISHMENT;

/** The message for a failed request, in each interface. */
const failures = {
  old: { message: 'Algo deu errado. Tente novamente mais tarde!' },
  vorna: { message: NOT_SAVED, isVorna: true },
};

/** Adds or removes a favourite on the server. If that fails, it tells the user and gives false. */
export function useSaveFavourite(look: 'old' | 'vorna') {
  const client = useApolloClient();
  const { addError } = useStatus();

  return async (bookmark: Bookmark): Promise<boolean> => {
    try {
      const { data, error } = await client.mutate({
        mutation,
        variables: { bookmark },
        errorPolicy: 'all',
        context: { needsAllFields: true },
      });
      const answer = data?.Establishment_bookmarkEstablishment;
      // Only the code tells whether the gateway has refused.
      if (error && !answer?.code) throw error;
      const refusal = refusalText(answer, look);
      if (refusal) addError({ message: refusal, isVorna: true });
      return !refusal;
    } catch {
      addError(failures[look]);
      return false;
    }
  };
}
