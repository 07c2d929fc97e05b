import { useApolloClient } from '@apollo/client/react';
import { useCallback, useRef, useState } from 'react';
import type { CurrentSale } from '@/records/purchase';
import { answersTo, useNetworkFallbackQuery } from '@/services/graphql';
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

export type PrescriptionsRequest = {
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
  const load = useLoad();
  const client = useApolloClient();
  const { addError, addSuccess } = useStatus();

  const [isLoading, setIsLoading] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const [prescriptionSelected, setPrescriptionSelected] = useState<Prescription | null>(null);
  const [removedPrescription, setRemovedPrescription] = useState<Removed | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [listed, setListed] = useState<Listed>();
  const latest = useRef<object>(undefined);

  const requestPrescriptionsApi = useCallback(
    async (request: PrescriptionsRequest) => {
      const variables = variablesOf(request);
      if (!variables) return;
      const run = {};
      latest.current = run;
      setIsLoading(true);
      setHasFailed(false);

      const found = await load(variables).catch(() => undefined);
      if (latest.current !== run) return;
      const key = JSON.stringify(variables);
      if (found) {
        const prescriptions = found.filter((one) => one !== null);
        setListed({ key, prescriptions: sortPrescriptions(prescriptions) });
      } else {
        // What was known of the same card or purchase stays.
        setListed((last) => (last?.key === key ? last : undefined));
        setHasFailed(true);
        addError({ message: 'Ocorreu um erro tente novamente.' });
      }
      setIsLoading(false);
    },
    [load, addError],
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

/** Gives nothing after a failure, unless there is an earlier answer to the same question. */
function useLoad() {
  const [askOfTransaction] = useNetworkFallbackQuery(QUERY_GET_PRESCRIPTIONS_OF_TRANSACTION);
  const [askByCard] = useNetworkFallbackQuery(QUERY_GET_PRESCRIPTIONS_BY_CARD);

  return useCallback(
    async ({ cardNumber, transactions }: Variables) => {
      if (!transactions) {
        const variables = { cardNumber };
        const answer = await askByCard({ variables });
        return answersTo(variables, answer)
          ? (answer.data?.Prescription_prescriptionsByCard ?? [])
          : undefined;
      }
      const variables = { cardNumber, transactions };
      const answer = await askOfTransaction({ variables });
      return answersTo(variables, answer)
        ? (answer.data?.Prescription_prescriptionsOfTransaction ?? [])
        : undefined;
    },
    [askOfTransaction, askByCard],
  );
}
