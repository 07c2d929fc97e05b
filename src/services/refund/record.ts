import type { CurrentRefund, PaymentAccount, RefundBeneficiary } from '@/records/refund';
import {
  type ChangesOf,
  type FilterValue,
  type RecordOf,
  RefundSchema,
  select,
  type Writer,
  withDatabase,
  withKey,
  write,
} from '@/services/database';
import { uuid } from '@/services/text';

export type RefundRecord = RecordOf<typeof RefundSchema>;
export type RefundChanges = ChangesOf<typeof RefundSchema>;

/** Selects the request that the user is filling in. */
const CURRENT = { filter: 'status = $0', values: ['CREATING'] };

/**
 * Whether the gateway may have accepted the request. Earlier versions noted only the id of an accepted
 * request, not its time and its owner.
 */
const wasSent = ({ requestId, requestTimestamp }: RefundRecord) =>
  Boolean(requestId ?? requestTimestamp);
const WAS_SENT = '(requestId != $0 OR requestTimestamp != $0)';

/**
 * Changes the current record, or creates one. It reads and writes in one transaction, so that changes
 * made at the same time are not lost. Says whether it was saved. If `change` throws, nothing is saved.
 */
export const changeRefund = (change: (refund: RefundRecord | undefined) => RefundChanges) =>
  write(async (writer) => {
    const [refund] = await writer.find(RefundSchema, CURRENT);
    if (refund && wasSent(refund)) throw new Error('The request may have been accepted already');
    await writer.save(RefundSchema, { ...change(refund), uuid: refund?.uuid ?? uuid() });
  });

type Beginning = {
  /** The profile of the signed-in person. */
  readonly owner: string;
  readonly beneficiary: RefundBeneficiary;
  readonly paymentAccount?: PaymentAccount | null;
};

/**
 * Goes on with the request that the same person has begun for the same beneficiary. If there is none,
 * begins a new one and deletes all others that were never sent.
 */
export const startRefund = (beginning: Beginning) =>
  write(async (writer) => {
    const [refund] = await writer.find(RefundSchema, CURRENT);
    if (!refund || wasSent(refund) || !isSamePerson(refund, beginning)) {
      await removeCurrent(writer);
      return writer.create(RefundSchema, { ...beginning, uuid: uuid() });
    }
    // The card may have been replaced meanwhile, and the bank account may have become known.
    const { beneficiary, paymentAccount } = beginning;
    const account = refund.paymentAccount?.status ? refund.paymentAccount : paymentAccount;
    await writer.save(RefundSchema, { uuid: refund.uuid, beneficiary, paymentAccount: account });
  });

const isSamePerson = (refund: RefundRecord, { owner, beneficiary }: Beginning) =>
  refund.owner === owner && refund.beneficiary?.id === beneficiary.id;

export const deleteCurrentRefund = () => write((writer) => removeCurrent(writer));

/** Deletes the current record, but keeps a request that the gateway may have accepted. */
const removeCurrent = async (writer: Writer) => {
  const tried = { filter: `${WAS_SENT} AND status = $1`, values: [null, 'CREATING'] };
  await writer.update(RefundSchema, tried, { status: 'LEFT' });
  await writer.remove(RefundSchema, CURRENT);
  // All others have been sent, and no longer need the bank account.
  await writer.update(RefundSchema, {}, { paymentAccount: null });
  // The addresses of the pictures open without a sign-in, and complete requests no longer need them.
  const complete = { filter: 'status = $0', values: ['SENT'] };
  await writer.update(RefundSchema, complete, { invoicePhoto: null, prescriptionsPhoto: null });
};

/**
 * Notes that the request is sent at this time. From then on it can't be changed, because the gateway may
 * accept it although no answer comes. Gives false if it could not be noted: then it must not be sent.
 */
export const beginTry = (recordUuid: string, sentAt: number) =>
  write(async (writer) => {
    if (!(await writer.get(RefundSchema, recordUuid))) throw new Error('The request was left');
    await writer.save(RefundSchema, { uuid: recordUuid, requestTimestamp: new Date(sentAt) });
  });

/**
 * Notes that the gateway has not accepted the request that was sent at this time. Deletes it if the user
 * has given it up. Does nothing if it was accepted or sent again meanwhile.
 */
export const endTry = (recordUuid: string, sentAt: number) =>
  write(async (writer) => {
    const refund = await writer.get(RefundSchema, recordUuid);
    if (refund?.requestId || refund?.requestTimestamp?.getTime() !== sentAt) return;
    if (refund.status === 'LEFT')
      await writer.remove(RefundSchema, withKey(RefundSchema, recordUuid));
    else await writer.save(RefundSchema, { uuid: recordUuid, requestTimestamp: null });
  });

export const keepAcceptedRequest = (recordUuid: string, requestId: string) =>
  write((writer) => writer.update(RefundSchema, withKey(RefundSchema, recordUuid), { requestId }));

export const setRefundSent = (status: string, recordUuid: string) =>
  write((writer) => writer.update(RefundSchema, withKey(RefundSchema, recordUuid), { status }));

/**
 * The requests of a person that the gateway has accepted or may have accepted, but that are not complete,
 * for example because the app was closed. Fails if they can't be read.
 */
export const getUnsettledRefunds = async (owner: string): Promise<CurrentRefund[]> => {
  const filter = `${WAS_SENT} AND status != $1 AND (owner = $2 OR owner = $0)`;
  const refunds = await find(filter, null, 'SENT', owner);
  return refunds.map((refund) => formatCurrentRefund(copyOf(refund))).filter(isRefund);
};

/** The ids that the gateway has given to this phone's other requests. Fails if they can't be read. */
export const getOtherRequestIds = async (recordUuid: string) => {
  const refunds = await find('requestId != $0 AND uuid != $1', null, recordUuid);
  return refunds.map(({ requestId }) => requestId);
};

/** Fails if the database can't be read: an empty list would let a request go out twice. */
const find = async (filter: string, ...values: FilterValue[]) => {
  const refunds = await select(RefundSchema, filter, ...values);
  if (!refunds) throw new Error('The requests could not be read');
  return refunds;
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

/** Copies a record and rounds amounts to cents, because most are stored in single precision. */
const copyOf = (refund: RefundRecord | undefined): Partial<Copy<RefundRecord>> =>
  JSON.parse(
    JSON.stringify(refund ?? {}, (_, value) =>
      typeof value === 'number' ? toCents(value) : value,
    ),
  );

export const toCents = (value: number) => Number(value.toFixed(2));

/**
 * Reads the current record for the screens. It is empty if another person has begun it, whose session has
 * ended by itself.
 */
export async function readRefund(owner: string | null | undefined) {
  const refund = formatCurrentRefund(await getCurrentRefund());
  return refund.owner && refund.owner !== owner ? formatCurrentRefund({}) : refund;
}

/** Whether there is a request. Without one, its parts are empty. */
export const isRefund = (refund: Partial<CurrentRefund>): refund is CurrentRefund =>
  Boolean(refund.uuid);

/** Adds empty values for missing parts. If the record could not be read, the result has no parts at all. */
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
