/**
 * Requests that the gateway has accepted in this run of the app, by the record that they were made of.
 * Such a record is settled: sent again it would be a second claim, and changes would reach nobody.
 */
const accepted = new Map<string, string>();

export const keepAcceptedRequest = (recordUuid: string, requestId: string) => {
  accepted.set(recordUuid, requestId);
};

export const acceptedRequestOf = (recordUuid?: string | null) => accepted.get(recordUuid ?? '');
