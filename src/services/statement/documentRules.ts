import type { Company } from '@/records/beneficiary';
import { getParameter } from '@/services/beneficiary';
import { readDate } from '@/services/dates';
import { extractConfig } from './extractConfig';

/** The state of a document that belongs to a purchase. */
export type DocumentState = 'sent' | 'pending' | 'expired';

const DAY = 24 * 60 * 60 * 1000;

/** For how many days after a purchase its prescription can be sent. 0 if the company has no number. */
export function getPrescriptionLimitDays(company?: Company | null) {
  const limit = getParameter(company, extractConfig.prescriptionSendingDeadlineInDays);
  return Number.parseInt(String(limit?.value), 10) || 0;
}

/** Every value that is not empty means "on", even the text "false". */
export const isInvoiceAllowed = (company?: Company | null) =>
  Boolean(getParameter(company, 'PermiteEnvioChaveDanfeApp')?.value);

/** For how many days after a purchase its invoice can be sent. Unlimited if the value is no number. */
export function getInvoiceLimitDays(company?: Company | null) {
  const limit = getParameter(company, 'LimiteDiasEnvioChaveDanfe');
  if (!limit) return 0;
  const days = Number.parseInt(String(limit.value), 10);
  return Number.isNaN(days) ? Number.POSITIVE_INFINITY : days;
}

/** The same time of day as the purchase, this many days later; undefined if the time is unlimited. */
export function deadlineOf(purchaseDate?: string | null, days: number | string = 0) {
  const deadline = readDate(purchaseDate)?.add(Number(days), 'day');
  return deadline?.isValid() ? deadline : undefined;
}

/** Whether the deadline is over. At the exact time of the deadline it is. */
export const hasPassed = (deadline: ReturnType<typeof deadlineOf>, now = Date.now()) =>
  deadline !== undefined && deadline.valueOf() <= now;

/** Whether a row of the statement shows the invoice as late: after more than `days` times 24 hours. */
export const isInvoiceLate = (
  purchaseDate: string | null | undefined,
  days: number,
  now = Date.now(),
) => {
  const date = readDate(purchaseDate);
  return date !== undefined && (now - date.valueOf()) / DAY > days;
};
