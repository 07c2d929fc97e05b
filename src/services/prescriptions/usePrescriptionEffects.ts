import { useApolloClient } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { useNetworkFallbackQuery, useNewestRequest } from '@/services/graphql';
import { useStatus } from '@/services/status';
import {
  MUTATION_REMOVE_PRESCRIPTION,
  type Prescription,
  QUERY_GET_PRESCRIPTIONS_BY_CARD,
  QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION,
} from './documents';
import { addError as reportError } from './events';
import { isPurchase, sortPrescriptions } from './lists';
import { PrescriptionStore } from './PrescriptionStore';
import { toTransaction } from './toTransaction';

type PrescriptionsRequest = {
  readonly saleData?: CurrentSale | null;
  /** Wins over the sale's own card. */
  readonly cardNumber?: string | null;
};

/** A removal that the service has confirmed. */
type Removed = { readonly remove: true; readonly removeAt: Date };

type Listed = { readonly key: string; readonly prescriptions: readonly Prescription[] };

/**
 * The prescriptions that the service holds for a purchase or a card, newest first. One that was
 * removed leaves the list by itself; a screen with a list of its own learns of it by
 * `removedPrescription` and `prescriptionSelected`, which it sets back to null.
 */
export function usePrescriptionEffects() {
  const ask = useAsk();
  const client = useApolloClient();
  const { addError, addSuccess } = useStatus();

  const [isLoading, setIsLoading] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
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
        // What was known of the same card or purchase stays.
        setListed((last) => (last?.key === key ? last : undefined));
        setHasFailed(true);
        addError({ message: 'Ocorreu um erro tente novamente.' });
      }
      setIsLoading(false);
    },
    [ask, addError],
  );

  const removePrescriptionOperation = async (prescription: Prescription | null | undefined) => {
    setPrescriptionSelected(prescription ?? null);
    const id = prescription?.id;
    if (!id) throw new Error('É necessârio uma receita para prosseguir com está ação.');
    setIsRemoving(true);
    const isRemoved = await client
      .mutate({ mutation: MUTATION_REMOVE_PRESCRIPTION, variables: { id } })
      .then(({ data }) => data?.Prescription_removePrescription === true)
      .catch(() => false);
    setIsRemoving(false);
    if (!isRemoved) {
      const message = 'Não foi possível excluir a receita. Tente novamente.';
      return addError({ message, isVorna: true });
    }
    setListed(
      (last) =>
        last && { ...last, prescriptions: last.prescriptions.filter((one) => one.id !== id) },
    );
    // Its purchase would still count as documented.
    await new PrescriptionStore().removeSent(id).catch(reportError);
    setRemovedPrescription({ remove: true, removeAt: new Date() });
    const message = 'Receita excluída com sucesso.';
    addSuccess({ message, autoHideDuration: 10_000, isVorna: true });
  };

  return {
    requestPrescriptionsApi,
    /** The same, by the name that screens of a single card know. */
    requestPrescriptionsApiByCardNumber: requestPrescriptionsApi,
    removePrescriptionOperation,
    prescriptionSelected,
    setPrescriptionSelected,
    removedPrescription,
    setRemovedPrescription,
    /** On while a list is loaded, and during a removal. */
    loading: isLoading || isRemoving,
    isRemoving,
    /** Empty until the first answer, too. */
    prescriptionListApi: listed?.prescriptions ?? none,
    hasAnswer: listed !== undefined,
    /** The last load has failed, and nothing is known of what was asked for. */
    prescriptionError: (hasFailed && !listed) || null,
  };
}

const none: readonly Prescription[] = [];

const variablesOf = ({ saleData, cardNumber = saleData?.cardNumber }: PrescriptionsRequest) =>
  cardNumber
    ? { cardNumber, ...(isPurchase(saleData) && { transactions: toTransaction(saleData) }) }
    : undefined;

type Variables = NonNullable<ReturnType<typeof variablesOf>>;

/** Both questions as one: of the newest alone there is an answer. */
function useAsk() {
  const [askOfTransaction] = useNetworkFallbackQuery(QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION);
  const [askByCard] = useNetworkFallbackQuery(QUERY_GET_PRESCRIPTIONS_BY_CARD);
  const run = useCallback(
    async ({ variables }: { variables: Variables }) => {
      const { cardNumber, transactions } = variables;
      if (!transactions) {
        const { data, ...answer } = await askByCard({ variables: { cardNumber } });
        return { ...answer, data: data && (data.Prescription_prescriptionsByCard ?? none) };
      }
      const { data, ...answer } = await askOfTransaction({
        variables: { cardNumber, transactions },
      });
      return { ...answer, data: data && (data.Prescription_prescriptionsOfTransaction ?? none) };
    },
    [askOfTransaction, askByCard],
  );
  return useNewestRequest(run, JSON.stringify);
}
