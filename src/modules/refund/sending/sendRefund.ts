import type { ApolloClient } from '@apollo/client';
import type { Beneficiary } from '@/records/beneficiary';
import type { CurrentRefund } from '@/records/refund';
import { withoutGaps } from '@/services/graphql';
import {
  acceptedRequestOf,
  formatCurrentRefund,
  getCurrentRefund,
  getIncompleteRefunds,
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

export type SendingStage = 'documents' | 'request';

/** The result. A failure has the request's id if the gateway has accepted the request. */
export type SendingOutcome =
  { readonly isSent: true } | { readonly isSent: false; readonly refundId?: string };

/**
 * Sends the current refund: registers its documents, sends the request, then the addresses of the
 * documents. If the request was accepted before, only the missing parts are sent.
 */
export async function sendRefund(
  client: ApolloClient,
  cardNumber: string | null | undefined,
  onStage: (stage: SendingStage) => void,
): Promise<SendingOutcome> {
  const refund = formatCurrentRefund(await getCurrentRefund());
  if (!isWhole(refund)) return { isSent: false };
  await renewBinding(client, cardNumber ?? '');

  let refundId = acceptedRequestOf(refund);
  if (!refundId) {
    onStage('documents');
    const documents = await registerDocuments(client, refund);
    if (!documents) return { isSent: false };
    onStage('request');
    refundId = await requestRefund(client, refund, documents, cardNumber);
    if (!refundId) return { isSent: false };
    await keepAcceptedRequest(refund.uuid, refundId);
  }
  onStage('request');
  if (!(await registerAddresses(client, refund, refundId))) {
    logFailure();
    return { isSent: false, refundId };
  }
  // If this fails, the request still counts as accepted, and the next request replaces its record.
  await setRefundSent('SENT', refund.uuid);
  return { isSent: true };
}

/**
 * Sends the missing addresses of documents for requests that were accepted before. Only for this family,
 * because another person may have used the phone. Failures are repeated next time.
 */
export async function completeRefunds(client: ApolloClient, holder: Beneficiary) {
  const family = [holder, ...withoutGaps(holder.dependents)].map(({ profile }) => profile?.id);
  for (const refund of await getIncompleteRefunds()) {
    const { requestId, beneficiary } = refund;
    if (!isWhole(refund) || !requestId || !family.includes(beneficiary?.id ?? '')) continue;
    await renewBinding(client, holder.activeCard?.number ?? '');
    if (await registerAddresses(client, refund, requestId)) {
      await setRefundSent('SENT', refund.uuid);
    }
  }
}

type WholeRefund = CurrentRefund & { readonly uuid: string };

const isWhole = (refund: Partial<CurrentRefund>): refund is WholeRefund => Boolean(refund.uuid);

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

/** Sends the request and gives its id. */
async function requestRefund(
  client: ApolloClient,
  refund: CurrentRefund,
  documents: readonly RegisteredDocument[],
  cardNumber: string | null | undefined,
) {
  const variables = { request: prepareObjectToAskRefund(refund, documents), cardNumber };
  const { data } = await client
    .mutate({ mutation: MUTATION_REQUEST_REFUND, variables })
    .catch(nothing);
  const { id } = data?.Refund_requestRefund ?? {};
  if (!id) logFailure();
  return id ?? undefined;
}

/** Sends the addresses of the documents. Every answer without an error is a success. */
async function registerAddresses(
  client: ApolloClient,
  { beneficiary, invoicePhoto, prescriptionsPhoto }: CurrentRefund,
  refundId: string,
) {
  const request = {
    card: beneficiary.cardNumber ?? '',
    refundId,
    prescriptionsUrls: prescriptionsPhoto.prescriptions.map(({ bucketUrl }) => bucketUrl ?? ''),
    purchaseUrls: [invoicePhoto.bucketUrl ?? ''],
  };
  const { data } = await client
    .mutate({ mutation: MUTATION_REQUEST_REFUND_REGISTER_URLS, variables: { request } })
    .catch(nothing);
  return Boolean(data);
}

const logFailure = () =>
  handleRefundFailSendRefund({
    risk: 'high',
    message: 'Erro ao enviar o reembolso',
    redirectTo: 'refund/error-refund',
  });

const nothing = () => ({ data: undefined });
