import type { ApolloClient } from '@apollo/client';
import type { Beneficiary } from '@/records/beneficiary';
import type { CurrentRefund } from '@/records/refund';
import { deliver, findOutcome } from '@/services/delivery';
import { withoutGaps } from '@/services/graphql';
import {
  beginTry,
  endTry,
  getUnsettledRefunds,
  handleRefundFailSendDocument,
  handleRefundFailSendRefund,
  keepAcceptedRequest,
  renewBinding,
  setRefundSent,
} from '@/services/refund';
import {
  MUTATION_ADD_DOCUMENT,
  MUTATION_REQUEST_REFUND,
  MUTATION_REQUEST_REFUND_REGISTER_URLS,
} from '../documents';
import {
  prepareObjectToAskRefund,
  type RegisteredDocument,
} from '../models/prepareObjectToAskRefund';
import { findRequest } from './findRequest';

export type SendingOutcome =
  | { readonly isSent: true }
  | {
      readonly isSent: false;
      /** The request's id, if the gateway has accepted it without the addresses of its documents. */
      readonly refundId?: string;
      /** Whether the person first has to give a bank account. */
      readonly isAccountMissing?: boolean;
    };

/** If an answer is missing, it can take a minute to search for the request. */
export type Phase = 'documents' | 'request' | 'search';

type Options = {
  client: ApolloClient;
  /** The signed-in person. */
  beneficiary: Beneficiary;
  onPhase: (phase: Phase) => void;
};

/**
 * Sends a refund: registers its documents, sends the request, then the addresses of the documents. If an
 * earlier try has sent the request already, only the missing parts are sent.
 */
export async function sendRefund(refund: CurrentRefund, options: Options): Promise<SendingOutcome> {
  const { client, beneficiary } = options;
  await renewBinding(client, beneficiary.activeCard?.number ?? '');
  const earlier = await findAccepted(client, refund).catch((failure) => {
    logFailure();
    throw failure;
  });
  const refundId = earlier ?? (await requestRefund(refund, options));
  if (!refundId) return { isSent: false };
  options.onPhase('request');
  if (await complete(client, beneficiary, refund, refundId)) return { isSent: true };
  logFailure();
  return { isSent: false, refundId };
}

/** If the gateway's list can't be loaded for this long, people can ask for other refunds all the same. */
const DAY = 24 * 60 * 60_000;

/**
 * Finds out what has become of all requests whose end isn't known, for example because the app was ended,
 * and sends missing addresses of documents. `onArrived` is called for each request that the gateway has
 * accepted although the user was told nothing or of a failure. Fails if the gateway's list can't be loaded.
 */
export async function settleRefunds(
  client: ApolloClient,
  beneficiary: Beneficiary,
  onArrived: () => void,
) {
  for (const refund of await getUnsettledRefunds(beneficiary.profile?.id ?? '')) {
    await renewBinding(client, beneficiary.activeCard?.number ?? '');
    const refundId = await findAccepted(client, refund).catch((failure) => {
      if (Date.now() - Date.parse(refund.requestTimestamp ?? '') < DAY) throw failure;
    });
    if (!refundId) continue;
    if (refund.status !== 'ACCEPTED') {
      // First, because people who are not told ask for their money again.
      onArrived();
      await setRefundSent('ACCEPTED', refund.uuid);
    }
    await complete(client, beneficiary, refund, refundId);
  }
}

/** The id of a request that an earlier try has sent. If its answer is missing, finds out how it has ended. */
async function findAccepted(client: ApolloClient, refund: CurrentRefund) {
  const { uuid, requestId, requestTimestamp } = refund;
  if (requestId || !requestTimestamp) return requestId ?? undefined;
  const found = await findOutcome(Date.parse(requestTimestamp), {
    look: (sentAt) => findRequest(client, refund, sentAt),
    forget: (sentAt) => endTry(uuid, sentAt),
  });
  if (found) await keepAcceptedRequest(uuid, found);
  return found;
}

/** Registers the documents and sends the request. Gives its id, or undefined if one of them fails. */
async function requestRefund(
  refund: CurrentRefund,
  { client, beneficiary, onPhase }: Options,
): Promise<string | undefined> {
  const documents = await registerDocuments(client, refund);
  if (!documents) return undefined;
  onPhase('request');
  const id = await deliver({
    look: (sentAt) => {
      onPhase('search');
      return findRequest(client, refund, sentAt);
    },
    forget: (sentAt) => endTry(refund.uuid, sentAt),
    note: async (sentAt) => {
      if (!(await beginTry(refund.uuid, sentAt))) throw new Error('The phone could not note it');
    },
    send: async () => {
      const request = prepareObjectToAskRefund(refund, documents);
      const variables = { request, cardNumber: beneficiary.activeCard?.number };
      const { data } = await client.mutate({ mutation: MUTATION_REQUEST_REFUND, variables });
      return data?.Refund_requestRefund?.id ?? undefined;
    },
  }).catch(() => undefined);
  if (id) await keepAcceptedRequest(refund.uuid, id);
  else logFailure();
  return id;
}

/** Registers the documents and gives their ids. Gives undefined if one of them fails. */
async function registerDocuments(client: ApolloClient, refund: CurrentRefund) {
  const { invoicePhoto, prescriptionsPhoto } = refund;
  const documents = [
    { target: 'RECEIPT', url: invoicePhoto.bucketUrl, type: 'RECEIPT' },
    ...prescriptionsPhoto.prescriptions.map(
      ({ uuid, bucketUrl }) => ({ target: uuid, url: bucketUrl, type: 'PRESCRIPTION' }) as const,
    ),
  ] as const;
  const registered = await Promise.all(
    documents.map(async ({ target, url, type }): Promise<RegisteredDocument | undefined> => {
      const variables = { source: { url: url ?? '', by: 'URL' }, type };
      const { data } = await client
        .mutate({ mutation: MUTATION_ADD_DOCUMENT, variables })
        .catch(nothing);
      const { id } = data?.Refund_addDocument ?? {};
      if (id && target) return { target, id };
      handleRefundFailSendDocument({
        risk: 'high',
        message: 'Erro ao enviar um ou mais documento do reembolso',
        redirectTo: 'refund/error-refund',
      });
      return undefined;
    }),
  );
  const complete = registered.filter((document) => document !== undefined);
  return complete.length === documents.length ? complete : undefined;
}

/** Sends the addresses of the documents, the last part of a request. Every answer without an error counts. */
async function complete(
  client: ApolloClient,
  signedIn: Beneficiary,
  refund: CurrentRefund,
  refundId: string,
) {
  const { beneficiary, invoicePhoto, prescriptionsPhoto } = refund;
  // The card may have been replaced since the request was begun.
  const person = [signedIn, ...withoutGaps(signedIn.dependents)].find(
    ({ profile }) => profile?.id === beneficiary.id,
  );
  const request = {
    card: person?.activeCard?.number ?? beneficiary.cardNumber ?? '',
    refundId,
    prescriptionsUrls: prescriptionsPhoto.prescriptions.map(({ bucketUrl }) => bucketUrl ?? ''),
    purchaseUrls: [invoicePhoto.bucketUrl ?? ''],
  };
  const { data } = await client
    .mutate({ mutation: MUTATION_REQUEST_REFUND_REGISTER_URLS, variables: { request } })
    .catch(nothing);
  // If this can't be noted, the addresses are sent once more, which changes nothing.
  if (data) await setRefundSent('SENT', refund.uuid);
  return Boolean(data);
}

const logFailure = () =>
  handleRefundFailSendRefund({
    risk: 'high',
    message: 'Erro ao enviar o reembolso',
    redirectTo: 'refund/error-refund',
  });

const nothing = () => ({ data: undefined });
