/**
 * The ids of requests that the gateway has accepted, by the `uuid` of their records. These records must
 * not be sent again, as that would be a second claim, or be changed. The record itself also has the id,
 * but writing it may have failed.
 */
const accepted = new Map<string, string>();

export const rememberAcceptedRequest = (recordUuid: string, requestId: string) => {
  accepted.set(recordUuid, requestId);
};

type Settled = { readonly uuid?: string | null; readonly requestId?: string | null };

export const acceptedRequestOf = ({ uuid, requestId }: Settled = {}) =>
  requestId ?? accepted.get(uuid ?? '');
