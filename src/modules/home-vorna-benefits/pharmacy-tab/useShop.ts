import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  CREATE_TEMPORARY_CARD,
  type FamilyMember,
  useBeneficiaryService,
} from '@/services/beneficiary';
import { stringOnlyNumbers } from '@/services/brazil';
import { useFocusEffect } from '@/services/navigation';
import { watchRequests } from '@/services/session-reset';
import { useStatus } from '@/services/status';
import { useLatest, whenIdle } from '@/services/timing';
import { openShop } from './openShop';

export const FAILURE = 'Erro ao inicializar a Farmácia';

/** The shop opens when the app is idle, but after this many milliseconds at the latest. */
const PATIENCE = 1000;

/**
 * Registers the family at the pharmacy when the screen opens, and again when their data were loaded
 * again. Until then the open shop stays.
 */
export function useShop() {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { addError, removeErrors } = useStatus();
  const getCard = useGetCard();
  const [address, setAddress] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const newest = useRef<object>(undefined);

  const initialize = async () => {
    // Nobody is signed in, or the person has just signed out.
    if (!beneficiary.id || !company.parameters) return;
    const run = {};
    newest.current = run;
    setHasFailed(false);
    const hasLeft = watchRequests();
    try {
      setAddress(await openShop({ beneficiary, getCard, hasLeft }));
    } catch {
      if (hasLeft()) return;
      addError({ message: FAILURE, isVorna: true });
      if (newest.current === run) setHasFailed(true);
    }
  };

  const latest = useLatest(initialize);
  // biome-ignore lint/correctness/useExhaustiveDependencies: again for each new record of the family
  useEffect(() => whenIdle(() => void latest.current(), PATIENCE), [beneficiary, company]);

  // Removes the message when the user leaves the screen, because it makes no sense on another one.
  useFocusEffect(
    useCallback(() => (hasFailed ? removeErrors : undefined), [hasFailed, removeErrors]),
  );

  return { address, hasFailed, retry: initialize };
}

/** Gives temporary card numbers if the company uses them. */
function useGetCard() {
  const client = useApolloClient();
  const [, { getFeatureFlag }] = useBeneficiaryService();
  const isTemporary = getFeatureFlag('UtilizaCartaoTemporario')?.value === 'true';

  const createNewCard = ({ id, person, legacy }: FamilyMember) =>
    client
      .mutate({
        mutation: CREATE_TEMPORARY_CARD,
        errorPolicy: 'all',
        variables: {
          input: {
            // The CPF of an invited dependent has its mask.
            identity: stringOnlyNumbers(person?.identity),
            dependentNumber: legacy?.dependent,
            idBeneficiary: Number(id),
            refreshTemporaryCardNumber: false,
          },
        },
      })
      .then(
        ({ data }) => data?.Beneficiary_generateTemporaryCard?.temporaryCardNumber,
        () => undefined,
      );

  return async (person: FamilyMember) => (isTemporary ? createNewCard(person) : undefined);
}
