import type { Beneficiary } from '@/records/beneficiary';
import type { Prescription, PrescriptionRecord } from '@/services/prescriptions';

/** What a row tells of a prescription, wherever it is kept. */
export type PrescriptionRow = {
  readonly key: string;
  /** The number in its name; a refused one has none. */
  readonly count?: number | string | null;
  /** Where its file is: on this device or on the web. */
  readonly file?: string | null;
  readonly beneficiaryName: string;
  readonly uploadedAt?: Date | string | null;
  readonly status?: 'approved' | 'rejected';
  /** Why it was refused. */
  readonly reasons?: readonly string[];
};

/** A picture of this device. Whether it is approved is told where the check is in use. */
export const rowOfRecord = (
  record: PrescriptionRecord,
  beneficiaryName: string,
  hasStatus: boolean,
): PrescriptionRow => {
  const isRejected = record.statusValidationAI === false;
  return {
    key: record.uuid,
    count: record.count,
    file: record.location,
    beneficiaryName,
    // A failed attempt has its time, too.
    uploadedAt: record.remoteId === null ? null : record.uploadedAt,
    ...(hasStatus && { status: isRejected ? 'rejected' : 'approved' }),
    ...(isRejected && { reasons: readReasons(record.reasonValidationAI) }),
  };
};

/** A prescription that the service holds. */
export const rowOfPrescription = (
  { id, storage, uploadedAt, cardNumber }: Prescription,
  beneficiary: Beneficiary,
): PrescriptionRow => ({
  key: id ?? '',
  count: id,
  file: storage,
  beneficiaryName: getNameByCardNumber(beneficiary, cardNumber),
  uploadedAt,
});

type RejectedPrescription = {
  readonly url: string | null;
  readonly reasons: readonly (string | null)[] | null;
  readonly beneficiary: { readonly cardNumber: string | null } | null;
  readonly createdAt: string | null;
};

/** One that the check has refused. */
export const rowOfRejected = (
  { url, reasons, beneficiary: owner, createdAt }: RejectedPrescription,
  beneficiary: Beneficiary,
): PrescriptionRow => ({
  key: `${createdAt} ${url}`,
  file: url,
  beneficiaryName: getNameByCardNumber(beneficiary, owner?.cardNumber),
  uploadedAt: createdAt,
  status: 'rejected',
  reasons: reasons?.filter((reason) => reason !== null) ?? [],
});

/** The name of the one in the family who has this card; empty when nobody has. */
export function getNameByCardNumber(beneficiary: Beneficiary, cardNumber?: string | null) {
  if (!cardNumber) return '';
  const family = [beneficiary, ...(beneficiary.dependents ?? [])];
  const owner = family.find((member) => member?.activeCard?.number === cardNumber);
  return owner?.person?.name ?? '';
}

function readReasons(text: string | null): string[] {
  try {
    const { reasons }: { reasons?: unknown } = JSON.parse(text ?? '');
    return Array.isArray(reasons) ? reasons.map(String) : [];
  } catch {
    return [];
  }
}
