import type { ApolloClient } from '@apollo/client';
import type { Beneficiary } from '@/records/beneficiary';
import type { CurrentRefund } from '@/records/refund';
import { graphQLErrorsOf } from '@/services/graphql';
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
import { watchRequests } from '@/services/session-reset';
import { wait } from '@/services/timing';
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

type Options = {
  client: ApolloClient;
  /** The card of the signed-in person. */
  cardNumber: string | null | undefined;
  /** Called when all documents are registered. */
  onRegistered: () => void;
};

/**
 * Sends a refund: registers its documents, sends the request, then the addresses of the documents. If an
 * earlier try has sent the request already, only the missing parts are sent.
 */
export async function sendRefund(refund: CurrentRefund, options: Options): Promise<SendingOutcome> {
  const { client, cardNumber } = options;
  await renewBinding(client, cardNumber ?? '');
  const refundId =
    refund.requestId ??
    (await findEarlierTry(client, refund)) ??
    (await requestRefund(refund, options));
  if (!refundId) return { isSent: false };
  options.onRegistered();
  if (await complete(client, refund, refundId)) return { isSent: true };
  logFailure();
  return { isSent: false, refundId };
}

/**
 * Completes requests that the gateway has accepted although the phone could not finish them, for example
 * because the app was closed. What fails is repeated next time.
 */
export async function completeRefunds(client: ApolloClient, { profile, activeCard }: Beneficiary) {
  for (const refund of await getUnsettledRefunds(profile?.id ?? '')) {
    await renewBinding(client, activeCard?.number ?? '');
    const refundId = refund.requestId ?? (await lookForTry(client, refund)).id;
    if (refundId) await complete(client, refund, refundId);
  }
}

/** How long to wait before the gateway's list is asked for again. */
const PAUSE = 5_000;

/**
 * Finds the request that an earlier try has sent, if its answer was lost. While the gateway may still be
 * working on it, waits: a second request would be a second claim. Fails if it can't find out.
 */
async function findEarlierTry(client: ApolloClient, refund: CurrentRefund) {
  if (!refund.requestTimestamp) return undefined;
  const hasLeft = watchRequests();
  for (;;) {
    const { id, isFinal } = await lookForTry(client, refund).catch((failure) => {
      logFailure();
      throw failure;
    });
    if (id || isFinal) return id;
    await wait(PAUSE);
    if (hasLeft()) throw new Error('The session has ended');
  }
}

/** Looks for a request whose answer was lost, and notes what has become of it. */
async function lookForTry(client: ApolloClient, refund: CurrentRefund) {
  const found = await findRequest(client, refund);
  if (found.id) await keepAcceptedRequest(refund.uuid, found.id);
  else if (found.isFinal) await endTry(refund.uuid);
  return found;
}

/** Registers the documents and sends the request. Gives its id, or undefined if one of them fails. */
async function requestRefund(
  refund: CurrentRefund,
  { client, cardNumber, onRegistered }: Options,
): Promise<string | undefined> {
  const documents = await registerDocuments(client, refund);
  if (!documents) return undefined;
  onRegistered();
  const hasLeft = watchRequests();
  if ((await beginTry(refund.uuid)) && !hasLeft()) {
    const variables = { request: prepareObjectToAskRefund(refund, documents), cardNumber };
    try {
      const { data } = await client.mutate({ mutation: MUTATION_REQUEST_REFUND, variables });
      const { id } = data?.Refund_requestRefund ?? {};
      if (id) {
        await keepAcceptedRequest(refund.uuid, id);
        return id;
      }
    } catch (failure) {
      if (isRefusal(failure)) await endTry(refund.uuid);
    }
  }
  logFailure();
  return undefined;
}

/** Whether the gateway has refused the request. After any other failure it may have accepted it. */
const isRefusal = (failure: unknown) =>
  graphQLErrorsOf(failure).some(({ statusCode = 500 }) => statusCode < 500);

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
async function complete(client: ApolloClient, refund: CurrentRefund, refundId: string) {
  const { beneficiary, invoicePhoto, prescriptionsPhoto } = refund;
  const request = {
    card: beneficiary.cardNumber ?? '',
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
