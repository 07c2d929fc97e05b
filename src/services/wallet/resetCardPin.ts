import { getClient } from '@/services/graphql';
import { MUTATION_CHANGE_PIN_CARD } from './documents';

/** Gives a wallet card a new PIN. Fails if the service refuses, also by the answer `false`. */
export async function resetCardPin(pin: string, cardId: string): Promise<void> {
  if (!cardId) throw new Error('The card has no id');
  const { data } = await getClient('tavelmira').mutate({
    mutation: MUTATION_CHANGE_PIN_CARD,
    variables: { pin, cardId },
  });
  if (data?.VornaWallet_resetPin === false) throw new Error('The PIN was refused');
}
