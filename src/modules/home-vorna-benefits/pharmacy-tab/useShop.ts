import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  CREATE_TEMPORARY_CARD,
  type FamilyMember,
  useBeneficiaryService,
} from '@/services/beneficiary';
import { stringOnlyNumbers } from '@/services/brazil';
import { watchRequests } from '@/services/graphql/requests';
import { useFocusEffect } from '@/services/navigation';
import { useStatus } from '@/services/status';
import { useLatest, whenIdle } from '@/services/timing';
import { openShop } from './openShop';

export const FAILURE = 'Erro ao inicializar a Farmácia';

/** The longest that the opening of the shop waits for the screen to come to rest. */
const PATIENCE = 1000;

/**
 * Registers the family at the pharmacy when the screen opens, and again whenever their data is
 * renewed. An open shop stays until the next one takes its place.
 */
export function useShop() {
  const [{ beneficiary, company }] = useBeneficiaryService();
  const { addError, removeErrors } = useStatus();
  const getCard = useGetCard();
  const [address, setAddress] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const newest = useRef<object>(undefined);

  const initialize = async () => {
    // Nobody is signed in (any more).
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record counts as another family.
  useEffect(() => whenIdle(() => void latest.current(), PATIENCE), [beneficiary, company]);

  // The message goes with its screen: it would say nothing on the next one.
  useFocusEffect(
    useCallback(() => (hasFailed ? removeErrors : undefined), [hasFailed, removeErrors]),
  );

  const retry = () => {
    removeErrors();
    initialize();
  };
  return { address, hasFailed, retry };
}

/** Gives people's temporary card numbers where the company works with them. */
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
            // An invited dependent's comes with its mask.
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
