import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useMemo, useState, useSyncExternalStore } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { reportFailure } from '@/services/analytics';
import { useExclusive } from '@/services/exclusive';
import { useNewestRequest, useSendQuery } from '@/services/graphql';
import { watchRequests } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import {
  MUTATION_REMOVE_PRESCRIPTION,
  type Prescription,
  QUERY_GET_PRESCRIPTIONS_BY_CARD,
  QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
} from './documents';
import { isPurchase, sortPrescriptions } from './lists';
import { PrescriptionStore } from './PrescriptionStore';
import { removedIds } from './removedIds';
import { toTransaction } from './toTransaction';

type PrescriptionsRequest = {
  readonly saleData?: CurrentSale | null;
  /** The card to use in place of the purchase's card. */
  readonly cardNumber?: string | null;
};

/** Set when the service has confirmed a removal. */
type Removed = { readonly remove: true; readonly removeAt: Date };

type Listed = { readonly key: string; readonly prescriptions: readonly Prescription[] };

/**
 * The prescriptions that the service has for a purchase or a card, the newest first. Removed ones
 * disappear from the list. Screens with their own list can watch `removedPrescription` and
 * `prescriptionSelected`, and have to set them back to null.
 */
export function usePrescriptionEffects() {
  const ask = useAsk();
  const client = useApolloClient();
  const { addError, addSuccess } = useStatus();

  const [isLoading, setIsLoading] = useState(false);
  const [prescriptionSelected, setPrescriptionSelected] = useState<Prescription | null>(null);
  const [removedPrescription, setRemovedPrescription] = useState<Removed | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [listed, setListed] = useState<Listed>();

  const requestPrescriptionsApi = useCallback(
    async (request: PrescriptionsRequest) => {
      const variables = variablesOf(request);
      if (!variables) return;
      setIsLoading(true);
      setHasFailed(false);

      const answer = await ask(variables);
      if (!answer) return;
      const key = JSON.stringify(variables);
      if (answer.data && !answer.error) {
        const prescriptions = answer.data.filter((one) => one !== null);
        setListed({ key, prescriptions: sortPrescriptions(prescriptions) });
      } else {
        // Keeps the old list if it is about the same card or purchase.
        setListed((last) => (last?.key === key ? last : undefined));
        setHasFailed(true);
        addError({ message: 'Ocorreu um erro tente novamente.' });
      }
      setIsLoading(false);
    },
    [ask, addError],
  );

  const [remove, isRemoving] = useExclusive(
    async ({ id, cardNumber }: Prescription & { id: string }) => {
      const isGivenUp = watchRequests();
      const isRemoved =
        (await client
          .mutate({ mutation: MUTATION_REMOVE_PRESCRIPTION, variables: { id } })
          .then(({ data }) => data?.Prescription_removePrescription === true)
          .catch(() => false)) || (await isGone(id, cardNumber, client));
      if (isGivenUp()) return;
      if (!isRemoved) {
        const message = 'Não foi possível excluir a receita. Tente novamente.';
        return addError({ message, isVorna: true });
      }
      removedIds.add(id);
      // Otherwise the purchase would still seem to have its prescription.
      await new PrescriptionStore().removeSent(id).catch(reportFailure);
      setRemovedPrescription({ remove: true, removeAt: new Date() });
      const message = 'Receita excluída com sucesso.';
      addSuccess({ message, autoHideDuration: 10_000, isVorna: true });
    },
  );

  const removePrescriptionOperation = async (prescription: Prescription | null | undefined) => {
    setPrescriptionSelected(prescription ?? null);
    const id = prescription?.id;
    if (!id) throw new Error('É necessârio uma receita para prosseguir com está ação.');
    await remove({ ...prescription, id });
  };

  const removed = useSyncExternalStore(removedIds.subscribe, removedIds.current);
  const prescriptionListApi = useMemo(
    () => listed?.prescriptions.filter(({ id }) => !id || !removed.includes(id)) ?? none,
    [listed, removed],
  );
  return {
    requestPrescriptionsApi,
    /** The same function under the name that screens about a single card use. */
    requestPrescriptionsApiByCardNumber: requestPrescriptionsApi,
    removePrescriptionOperation,
    prescriptionSelected,
    setPrescriptionSelected,
    removedPrescription,
    setRemovedPrescription,
    /** True while a list loads and during a removal. */
    loading: isLoading || isRemoving,
    isRemoving,
    /** The list; also empty until the first answer. */
    prescriptionListApi,
    hasAnswer: listed !== undefined,
    /** True if the last load failed and there is no older list to show. */
    prescriptionError: (hasFailed && !listed) || null,
  };
}

const none: readonly Prescription[] = [];

/** Whether the service has removed the prescription although the answer got lost. */
async function isGone(id: string, cardNumber: string | null, client: ApolloClient) {
  const variables = { cardNumber: cardNumber ?? '' };
  const { data } = await client
    .query({
      query: QUERY_GET_PRESCRIPTIONS_BY_CARD,
      variables,
      fetchPolicy: 'no-cache',
      // A single field of another prescription may fail.
      errorPolicy: 'all',
    })
    .catch(() => ({ data: undefined }));
  const held = data?.Prescription_prescriptionsByCard;
  return held ? held.every((one) => one?.id && one.id !== id) : false;
}

const variablesOf = ({ saleData, cardNumber = saleData?.cardNumber }: PrescriptionsRequest) =>
  cardNumber
    ? { cardNumber, ...(isPurchase(saleData) && { transactions: toTransaction(saleData) }) }
    : undefined;

type Variables = NonNullable<ReturnType<typeof variablesOf>>;

/** Asks for the list of a purchase or of a card. Only the newest request gives an answer. */
function useAsk() {
  const askOfTransaction = useSendQuery(QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION);
  const askByCard = useSendQuery(QUERY_GET_PRESCRIPTIONS_BY_CARD);
  const run = useCallback(
    async ({ variables }: { variables: Variables }) => {
      const { cardNumber, transactions } = variables;
      if (!transactions) {
        const { data, incomplete, ...answer } = await askByCard({ variables: { cardNumber } });
        return { ...answer, data: data && (data.Prescription_prescriptionsByCard ?? none) };
      }
      const { data, incomplete, ...answer } = await askOfTransaction({
        variables: { cardNumber, transactions },
      });
      return { ...answer, data: data && (data.Prescription_prescriptionsOfTransaction ?? none) };
    },
    [askOfTransaction, askByCard],
  );
  return useNewestRequest(run, JSON.stringify);
}
