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

/** The request that is being filled in. */
const CURRENT = { filter: 'status = $0', values: ['CREATING'] };

/** Accepted by the gateway, which doesn't know yet where the documents are. */
const INCOMPLETE = { filter: 'requestId != $0 AND status != $1', values: [null, 'SENT'] };

/**
 * Changes the current record, or a new one if there is none, in one transaction: nothing that another
 * change wrote meanwhile gets lost. Gives whether it was written; work that throws writes nothing.
 */
export const changeRefund = (change: (refund: RefundRecord | undefined) => RefundChanges) =>
  write(async (writer) => {
    const [refund] = await writer.find(RefundSchema, CURRENT);
    if (acceptedRequestOf(refund)) throw new Error('The request was accepted already');
    await writer.save(RefundSchema, { ...change(refund), uuid: refund?.uuid ?? uuid() });
  });

/** Puts a new record in the place of all that were never sent: another person's papers among them. */
export const replaceRefund = (start: RefundChanges) =>
  write(async (writer) => {
    await removeCurrent(writer);
    await writer.create(RefundSchema, { ...start, uuid: uuid() });
  });

export const deleteCurrentRefund = () => write((writer) => removeCurrent(writer));

/** What the gateway has accepted stays until it has all of it. */
const removeCurrent = async (writer: Writer) => {
  await writer.update(RefundSchema, INCOMPLETE, { status: 'ACCEPTED' });
  await writer.remove(RefundSchema, CURRENT);
};

/** From now on the record is settled, also if that can't be written down. */
export const keepAcceptedRequest = (recordUuid: string, requestId: string) => {
  rememberAcceptedRequest(recordUuid, requestId);
  return write((writer) =>
    writer.update(RefundSchema, withKey(RefundSchema, recordUuid), { requestId }),
  );
};

/** Of the current record, unless another one is named. */
export const setRefundSent = (status: string, recordUuid?: string) => {
  const selection = recordUuid ? withKey(RefundSchema, recordUuid) : CURRENT;
  return write((writer) => writer.update(RefundSchema, selection, { status }));
};

/** Requests whose sending has ended between its last two stages: the app was closed, or they were left. */
export const getIncompleteRefunds = async () => {
  const refunds = await withDatabase((database) => database.find(RefundSchema, INCOMPLETE));
  return (refunds ?? []).map((refund) => formatCurrentRefund(copyOf(refund)));
};

/** A copy of the current record, or an empty one; nothing if it can't be read. */
export const getCurrentRefund = () =>
  withDatabase(async (database) => {
    const [refund] = await database.find(RefundSchema, CURRENT);
    return copyOf(refund);
  });

/** A record as JSON gives it back. */
type Copy<Value> = Value extends Date
  ? string
  : Value extends object
    ? { readonly [Name in keyof Value]: Copy<Value[Name]> }
    : Value;

/** Money is stored in single precision: here it has its cents again. All other numbers are whole. */
const copyOf = (refund: RefundRecord | undefined): Partial<Copy<RefundRecord>> =>
  JSON.parse(
    JSON.stringify(refund ?? {}, (_, value) =>
      typeof value === 'number' ? toCents(value) : value,
    ),
  );

export const toCents = (value: number) => Number(value.toFixed(2));

/** The copy with every part in it. Without a record that could be read there is nothing. */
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
