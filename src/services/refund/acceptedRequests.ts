/**
 * Requests that the gateway has accepted, by the record that they were made of. Such a record is settled:
 * sent again it would be a second claim, and changes would reach nobody. It says so itself, unless that
 * could not be written down.
 */
const accepted = new Map<string, string>();

export const rememberAcceptedRequest = (recordUuid: string, requestId: string) => {
  accepted.set(recordUuid, requestId);
};

type Settled = { readonly uuid?: string | null; readonly requestId?: string | null };

export const acceptedRequestOf = ({ uuid, requestId }: Settled = {}) =>
  requestId ?? accepted.get(uuid ?? '');
