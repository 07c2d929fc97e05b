import type { Beneficiary } from '@/records/beneficiary';
import type { Prescription, PrescriptionRecord } from '@/services/prescriptions';

/** The data that a list shows of a prescription on this phone or of one that the service has received. */
export type PrescriptionRow = {
  readonly key: string;
  /** The number in the prescription's name. Undefined for refused prescriptions. */
  readonly count?: number | string | null;
  /** The file's path on this phone, or its address on the web. */
  readonly file?: string | null;
  readonly beneficiaryName: string;
  readonly uploadedAt?: Date | string | null;
  readonly status?: 'approved' | 'rejected' | 'checking';
  /** The reasons why the prescription was refused. */
  readonly reasons?: readonly string[];
};

/** Gives the row of a picture on this phone. With `hasStatus` the row tells whether it was approved. */
export const rowOfRecord = (
  record: PrescriptionRecord,
  beneficiaryName: string,
  hasStatus: boolean,
): PrescriptionRow => {
  const isRejected = record.statusValidationAI === false;
  const isChecking = record.statusValidationAI === null;
  return {
    key: record.uuid,
    count: record.count,
    file: record.location,
    beneficiaryName,
    // A failed attempt also sets `uploadedAt`, but no `remoteId`.
    uploadedAt: record.remoteId === null ? null : record.uploadedAt,
    ...(hasStatus && { status: isRejected ? 'rejected' : 'approved' }),
    ...(isChecking && { status: 'checking' }),
    ...(isRejected && { reasons: readReasons(record.reasonValidationAI) }),
  };
};

/** Gives the row of a prescription that the service has received. */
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

/** Gives the row of a refused prescription. */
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

/** Gives the name of the family member with this card. Empty if the card belongs to none of them. */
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
