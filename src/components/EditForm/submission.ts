import { stringOnlyNumbers } from '@/services/brazil';

export type EditedField = 'name' | 'phone' | 'newEmail';

export type EditValues = Record<string, string | null | undefined>;

/** The values to send. For a correction of an unconfirmed e-mail address, the old one is sent, too. */
export type Submission<Values> = Values | { values: Values & { oldEmail: string } };

export function submissionOf<Values extends EditValues>(
  field: EditedField,
  values: Values,
  oldEmail: string,
): Submission<Values> {
  if (field === 'phone') return { ...values, phone: stringOnlyNumbers(values.phone) || null };
  if (field === 'newEmail' && oldEmail) return { values: { ...values, oldEmail } };
  return values;
}
