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

/** Adds or removes a favourite on the server; says so to the user, and gives false, when it isn't. */
export function useSaveFavourite(look: 'old' | 'vorna') {
  const client = useApolloClient();
  const { addError, removeErrors } = useStatus();

  return async (bookmark: Bookmark): Promise<boolean> => {
    removeErrors();
    const refusal = await client
      .mutate({ mutation: MUTATION_BOOKMARK_ESTABLISHMENT, variables: { bookmark } })
      .then(
        ({ data }) => refusalText(data?.Establishment_bookmarkEstablishment, look),
        () => NOT_SAVED,
      );
    if (refusal) addError({ message: refusal, isVorna: true });
    return !refusal;
  };
}
