import type { Company } from '@/records/beneficiary';
import { getParameter } from '@/services/beneficiary';
import { readDate } from '@/services/dates';
import { extractConfig } from './extractConfig';

/** How a document of a purchase stands. */
export type DocumentState = 'sent' | 'pending' | 'expired';

const DAY = 24 * 60 * 60 * 1000;

/** The days after a purchase in which its prescription may be sent; 0 where the company names none. */
export function getPrescriptionLimitDays(company?: Company | null) {
  const limit = getParameter(company, extractConfig.prescriptionSendingDeadlineInDays);
  return Number.parseInt(String(limit?.value), 10) || 0;
}

/** Any value that isn't empty counts as on, the text "false" included. */
export const isInvoiceAllowed = (company?: Company | null) =>
  Boolean(getParameter(company, 'PermiteEnvioChaveDanfeApp')?.value);

/** The same for its invoice; a limit that is no number never runs out. */
export function getInvoiceLimitDays(company?: Company | null) {
  const limit = getParameter(company, 'LimiteDiasEnvioChaveDanfe');
  if (!limit) return 0;
  const days = Number.parseInt(String(limit.value), 10);
  return Number.isNaN(days) ? Number.POSITIVE_INFINITY : days;
}

/** That many calendar days after the purchase, at the same time of day; nothing when there is no end. */
export function deadlineOf(purchaseDate?: string | null, days: number | string = 0) {
  const deadline = readDate(purchaseDate)?.add(Number(days), 'day');
  return deadline?.isValid() ? deadline : undefined;
}

/** At the deadline itself it is too late. */
export const hasPassed = (deadline: ReturnType<typeof deadlineOf>, now = Date.now()) =>
  deadline !== undefined && deadline.valueOf() <= now;

/** In the statements' rows an invoice is late only once more than the limit's days, of 24 hours each, are over. */
export const isInvoiceLate = (
  purchaseDate: string | null | undefined,
  days: number,
  now = Date.now(),
) => {
  const date = readDate(purchaseDate);
  return date !== undefined && (now - date.valueOf()) / DAY > days;
};
