import type { ApolloClient } from '@apollo/client';
import { useLazyQuery } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { files } from '@/platform/files';
import { getClient } from '@/services/graphql';
import { readSession } from '@/services/session';
import { watchRequests } from '@/services/session-reset';
import {
  LIST_REJECTED_PRESCRIPTION_PRE_TRANSACTION,
  QUERY_CHECK_PRESCRIPTION_VALIDATION_AI,
  QUERY_VALIDATE_PRESCRITION_AI,
} from './documents';
import { PrescriptionStore } from './PrescriptionStore';
import type { PrescriptionValidationAIResult } from './types';

const source = 'MOBILEAPP';

let client: ApolloClient | undefined;
const theClient = () => {
  client ??= getClient();
  return client;
};

/**
 * Checks a picture before it is put into the queue. The check approves it, or refuses it with reasons. If
 * the check itself fails, the picture counts as approved.
 */
export function usePrescriptionValidationAI() {
  /** How many checks this screen waits for. */
  const [waits, setWaits] = useState(0);
  const [checkAIValidation, setCheckAIValidation] = useState<boolean | null>(false);
  const [requestRejected, rejected] = useLazyQuery(LIST_REJECTED_PRESCRIPTION_PRE_TRANSACTION, {
    client: theClient(),
  });

  const waitFor = useCallback(async <Result>(check: Promise<Result>) => {
    setWaits((count) => count + 1);
    return check.finally(() => setWaits((count) => count - 1));
  }, []);

  const getPrescriptionValidationAI = useCallback(
    (cardNumber: string, path: string) =>
      waitFor(
        checkPicture(cardNumber, path, setCheckAIValidation).catch(() => ({
          statusValidationAI: true,
        })),
      ),
    [waitFor],
  );

  /** Has a stored picture checked and keeps the result. Joins the check that may already run for it. */
  const checkStored = useCallback(
    ({ uuid, location }: StoredPicture, cardNumber: string) => {
      const check = async () => {
        const isGivenUp = watchRequests();
        const verdict = await getPrescriptionValidationAI(cardNumber, location);
        // The end of a session also ends its checks. The picture is checked again before it is sent.
        if (isGivenUp() || (await readSession()).session === 'expired') return;
        await new PrescriptionStore().save({ uuid, ...(verdict ?? APPROVAL) });
      };
      const joined = running.get(uuid) ?? check().finally(() => running.delete(uuid));
      running.set(uuid, joined);
      return waitFor(joined);
    },
    [getPrescriptionValidationAI, waitFor],
  );

  const getListRejectedPrecriptionPreTransaction = useCallback(
    (cardNumber: string, groupCode: number, customerCode: number) => {
      const filters = { groupCode, customerCode, beneficiary: { cardNumber } };
      const variables = { inputs: { pagination: { currentPage: 1, perPage: 100 }, filters } };
      // Avoids an unhandled rejection: failures are in the result, and a newer request may replace this one.
      requestRejected({ variables }).catch(() => undefined);
    },
    [requestRejected],
  );

  return {
    getPrescriptionValidationAI,
    checkStored,
    isLoadingValidationAI: waits > 0,
    /** Whether the card's company uses the check, known from the last picture. */
    checkAIValidation,
    getListRejectedPrecriptionPreTransaction,
    listRejectedPrecriptionPreTransaction: rejected,
  };
}

type StoredPicture = { readonly uuid: string; readonly location: string };

/** The checks of stored pictures that run now, by `uuid`. They go on if the user leaves the screen. */
const running = new Map<string, Promise<void>>();

const APPROVAL = { statusValidationAI: true, reasonValidationAI: '' };

async function checkPicture(
  cardNumber: string,
  path: string,
  onUse: (isUsed: boolean | null) => void,
): Promise<PrescriptionValidationAIResult | undefined> {
  const { data: use } = await theClient().query({
    query: QUERY_CHECK_PRESCRIPTION_VALIDATION_AI,
    variables: { input: { cardNumber, source } },
    fetchPolicy: 'no-cache',
  });
  const isUsed = use?.PrescriptionProcessor_checkPrescriptionValidationAI ?? null;
  if (isUsed === false) return { statusValidationAI: true };
  onUse(isUsed);

  // The service expects this type for every file, PDFs included.
  const file = { base64: await files.readAsBase64(path), mimeType: 'JPEG' };
  const { data } = await theClient().query({
    query: QUERY_VALIDATE_PRESCRITION_AI,
    variables: { input: { source, cardNumber, file } },
    fetchPolicy: 'no-cache',
  });
  const verdict = data?.PrescriptionProcessor_validatePrescritionAI;
  if (!verdict || verdict.valid === true) return undefined;
  return {
    statusValidationAI: false,
    reasonValidationAI: JSON.stringify({ reasons: verdict.invalidPrescriptionMessage }),
  };
}
