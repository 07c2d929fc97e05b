import { useApolloClient } from '@apollo/client/react';
import { useBeneficiaryService } from '@/services/beneficiary';
import { getNewUrlForPrescription } from '@/services/prescriptions';
import { inSession } from '@/services/session-reset';
import { MUTATION_SEND_INCENTIVE_PHARMACY_DATA } from '../documents';
import { requestsOf } from '../request/requestsOf';
import { useSending } from '../request/useSending';
import { useReceiptRequests } from '../standalone/useDocumentsRequest';
import { purchaseAlreadySent, requestOf, type SentIncentives } from './purchases';
import { readPrescriptions } from './readPrescriptions';
import type { Selected } from './useSelection';

type Options = {
  selection: readonly Selected[];
  /** Loads the purchases anew. */
  load: () => void;
  /** Gives the earlier requests. Fails if nobody knows whether one of them is for these purchases. */
  loadSent: (codes?: readonly (string | null)[]) => Promise<SentIncentives>;
};

/** Requests the incentive for the chosen purchases, once for each of them. */
export function usePurchasesRequest({ selection, load, loadSent }: Options) {
  const client = useApolloClient();
  const [{ beneficiary }] = useBeneficiaryService();
  const receipts = useReceiptRequests();

  const requests = requestsOf<{ readonly codes: readonly (string | null)[] }>({
    form: 'purchases',
    beneficiaryId: beneficiary.id,
    hasArrived: async ({ codes }) => {
      // An incomplete entry may be the request, but doesn't count here. Before its purchases are sent again,
      // `loadSent` gets their codes and fails.
      const sent = await loadSent();
      return codes.every((code) => purchaseAlreadySent(code, sent));
    },
  });

  const shops = selection.map(({ detail }) => detail.store.nameEstablishment);
  return useSending(shops, async () => {
    // A purchase may have lost its documents since the list was loaded. It leaves the choice then.
    load();
    // A receipt that has not arrived would later be taken for one of these purchases.
    await inSession(receipts.settle().catch(() => undefined));
    if (await requests.settle()) await requests.end();
    const sent = await loadSent(codesOf(selection));
    const unsent = selection.filter(
      ({ detail }) => !purchaseAlreadySent(detail.purchase.purchaseCode, sent),
    );
    if (unsent.length === 0) return true;

    const prepare = async ({ detail, dependent }: Selected) => {
      const originals = await readPrescriptions(client, detail);
      const copies = originals.map((url) => getNewUrlForPrescription(url, beneficiary));
      return requestOf(detail, dependent, await Promise.all(copies));
    };
    const incentives = await inSession(Promise.all(unsent.map(prepare)));
    const isSent = await requests.send({ codes: codesOf(unsent) }, async () => {
      const mutation = MUTATION_SEND_INCENTIVE_PHARMACY_DATA;
      const { data } = await client.mutate({ mutation, variables: { incentives } });
      return data?.VornaWallet_requestPharmacyBenefitIncentive;
    });
    loadSent().catch(() => undefined);
    return isSent;
  });
}

const codesOf = (purchases: readonly Selected[]) =>
  purchases.map(({ detail }) => detail.purchase.purchaseCode);
