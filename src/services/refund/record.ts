import type { CurrentRefund } from '@/records/refund';
import {
  type ChangesOf,
  type RecordOf,
  RefundSchema,
  type Writer,
  withDatabase,
  withKey,
} from '@/services/database';
import { uuid } from '@/services/text';
import { acceptedRequestOf, rememberAcceptedRequest } from './acceptedRequests';

export type RefundRecord = RecordOf<typeof RefundSchema>;
export type RefundChanges = ChangesOf<typeof RefundSchema>;

/** Selects the request that the user is filling in. */
const CURRENT = { filter: 'status = $0', values: ['CREATING'] };

/** Selects accepted requests for which the gateway doesn't know the documents yet. */
const INCOMPLETE = { filter: 'requestId != $0 AND status != $1', values: [null, 'SENT'] };

/**
 * Changes the current record, or creates one. It reads and writes in one transaction, so that changes
 * made at the same time are not lost. Says whether it was saved. If `change` throws, nothing is saved.
 */
export const changeRefund = (change: (refund: RefundRecord | undefined) => RefundChanges) =>
  write(async (writer) => {
    const [refund] = await writer.find(RefundSchema, CURRENT);
    if (acceptedRequestOf(refund)) throw new Error('The request was accepted already');
    await writer.save(RefundSchema, { ...change(refund), uuid: refund?.uuid ?? uuid() });
  });

/** Starts a new record and deletes all that were never sent, which may be another person's. */
export const replaceRefund = (start: RefundChanges) =>
  write(async (writer) => {
    await removeCurrent(writer);
    await writer.create(RefundSchema, { ...start, uuid: uuid() });
  });

export const deleteCurrentRefund = () => write((writer) => removeCurrent(writer));

/** Deletes the current record, unless the gateway has accepted it and still needs its documents. */
const removeCurrent = async (writer: Writer) => {
  await writer.update(RefundSchema, INCOMPLETE, { status: 'ACCEPTED' });
  await writer.remove(RefundSchema, CURRENT);
};

/** Notes that the record was accepted, in memory as well, in case writing fails. */
export const keepAcceptedRequest = (recordUuid: string, requestId: string) => {
  rememberAcceptedRequest(recordUuid, requestId);
  return write((writer) =>
    writer.update(RefundSchema, withKey(RefundSchema, recordUuid), { requestId }),
  );
};

/** Sets the status of the current record, or of the one with this `uuid`. */
export const setRefundSent = (status: string, recordUuid?: string) => {
  const selection = recordUuid ? withKey(RefundSchema, recordUuid) : CURRENT;
  return write((writer) => writer.update(RefundSchema, selection, { status }));
};

/** Accepted requests whose documents are not registered yet, for example because the app was closed. */
export const getIncompleteRefunds = async () => {
  const refunds = await withDatabase((database) => database.find(RefundSchema, INCOMPLETE));
  return (refunds ?? []).map((refund) => formatCurrentRefund(copyOf(refund)));
};

/** Gives a copy of the current record, or an empty record. Gives undefined if it can't be read. */
export const getCurrentRefund = () =>
  withDatabase(async (database) => {
    const [refund] = await database.find(RefundSchema, CURRENT);
    return copyOf(refund);
  });

/** The type of a record after it was written as JSON and read again. */
type Copy<Value> = Value extends Date
  ? string
  : Value extends object
    ? { readonly [Name in keyof Value]: Copy<Value[Name]> }
    : Value;

/** Copies a record and rounds amounts to cents, because they are stored in single precision. */
const copyOf = (refund: RefundRecord | undefined): Partial<Copy<RefundRecord>> =>
  JSON.parse(
    JSON.stringify(refund ?? {}, (_, value) =>
      typeof value === 'number' ? toCents(value) : value,
    ),
  );

export const toCents = (value: number) => Number(value.toFixed(2));

/** Adds empty values for missing parts. Gives undefined if the record could not be read. */
export function formatCurrentRefund(
  refund: Partial<Copy<RefundRecord>> | undefined,
): Partial<CurrentRefund> {
  if (!refund) return {};
  const { beneficiary, motive, invoicePhoto, invoiceData, prescriptionsPhoto, ...rest } = refund;
  const { info, establishment } = invoiceData ?? {};
  return {
    ...rest,
    beneficiary: { ...beneficiary },
    motive: { ...motive },
    invoicePhoto: { ...invoicePhoto },
    invoiceData: {
      status: invoiceData?.status ?? null,
      screen: invoiceData?.screen ?? null,
      info: {
        purchaseDate: info?.purchaseDate ?? '',
        couponNumber: info?.couponNumber || '',
        cnpj: info?.cnpj ?? '',
        totalRefundValue: info?.totalRefundValue ?? 0,
      },
      establishment: {
        id: establishment?.id ?? null,
        cnpj: establishment?.cnpj ?? '',
        name: establishment?.name ?? '',
        neighborhood: establishment?.neighborhood ?? '',
        phone: establishment?.phone ?? '',
        validated: establishment?.validated ?? false,
        state: {
          id: establishment?.state?.id ?? null,
          name: establishment?.state?.name ?? '',
          abbrev: establishment?.state?.abbrev ?? '',
        },
        city: { id: establishment?.city?.id ?? null, name: establishment?.city?.name ?? '' },
      },
      products: invoiceData?.products ?? [],
    },
    prescriptionsPhoto: {
      status: prescriptionsPhoto?.status ?? null,
      screen: prescriptionsPhoto?.screen ?? null,
      prescriptions: prescriptionsPhoto?.prescriptions ?? [],
    },
  };
}

const write = async (work: (writer: Writer) => Promise<void>): Promise<boolean> => {
  const isWritten = await withDatabase(async (database) => {
    await database.write(work);
    return true;
  });
  return isWritten ?? false;
};
