/*
 * Turns one purchase into the finished texts of its row: date, store, price, document captions and
 * what a screen reader says. The date is read first, and without one there is no row.
 * `prescriptionState` and `invoiceState` then judge the two documents against the same `now`, each
 * asked only if the company allows that document, and the resulting state picks the caption from a
 * table. A document that isn't allowed stays undefined up to the finished row.
 */
import type { PurchaseEntry } from '@/records/purchase';
import { formatCurrency } from '@/services/brazil';
import { readDate } from '@/services/dates';
import { allFirstLettersUpperCase } from '@/services/text';
import { type DocumentState, deadlineOf, hasPassed, isInvoiceLate } from './documentRules';

/** The documents that a company allows people to send for a purchase. */
type DocumentPermissions = {
  readonly isAllowedSendReceita: boolean;
  readonly isAllowedSendInvoice: boolean;
  readonly sendInvoiceLimitDays: number;
};

export type DocumentCaption = { readonly state: DocumentState; readonly text: string };

export type PurchaseRow = {
  /** The day of the purchase as "DD/MM". */
  readonly date: string;
  readonly place: string;
  readonly price: string;
  /** Undefined if the company doesn't allow this document. */
  readonly prescription?: DocumentCaption;
  readonly invoice?: DocumentCaption;
  readonly accessibilityLabel: string;
  readonly accessibilityHint: string;
};

const PRESCRIPTION: Record<DocumentState, string> = {
  sent: 'Receita enviada',
  pending: 'Receita não enviada',
  expired: 'Envio de receita expirado',
};

const INVOICE: Record<DocumentState, string> = {
  sent: 'Nota fiscal enviada',
  pending: 'Nota fiscal não enviada',
  expired: 'Envio de nota fiscal expirado',
};

/** The texts of a purchase's row in a statement. Undefined if the purchase has no readable date. */
export function describePurchase(
  entry: PurchaseEntry,
  permissions: DocumentPermissions,
  now = Date.now(),
): PurchaseRow | undefined {
  const date = readDate(entry.purchaseDate)?.format('DD/MM');
  if (!date) return undefined;

  // `||` rather than `??`, so an empty name falls back to "Farmácia" as well as a missing one.
  const place = entry.drugstore || 'Farmácia';
  const price = formatCurrency(entry.price ?? 0);
  const prescription = permissions.isAllowedSendReceita ? prescriptionState(entry, now) : undefined;
  const invoice = permissions.isAllowedSendInvoice
    ? invoiceState(entry, permissions.sendInvoiceLimitDays, now)
    : undefined;
  // `place` is recapitalized for the eye, while the spoken label keeps the name as it came:
  // "DROGARIA SOL" is shown as "Drogaria Sol".
  return {
    date,
    place: allFirstLettersUpperCase(place),
    price,
    prescription: prescription && { state: prescription, text: PRESCRIPTION[prescription] },
    invoice: invoice && { state: invoice, text: INVOICE[invoice] },
    accessibilityLabel: `Compra em ${date}. Na ${place} no valor de ${price}.  `,
    accessibilityHint: prescription === 'pending' ? 'Toque duas vezes para enviar a receita' : '',
  };
}

function prescriptionState(entry: PurchaseEntry, now: number): DocumentState {
  if (entry.prescriptionSent) return 'sent';
  const { prescriptionsDateLimit, prescriptionSendingDeadlineInDays } = entry;
  const deadline = deadlineOf(prescriptionsDateLimit, prescriptionSendingDeadlineInDays);
  return hasPassed(deadline, now) ? 'expired' : 'pending';
}

/**
 * The limit is the company's number of days counted from the purchase, whereas a prescription's
 * limit comes with the entry itself. A sent key wins over a passed deadline.
 */
function invoiceState({ detail, purchaseDate }: PurchaseEntry, days: number, now: number) {
  if (detail?.purchase.danfeKeySended) return 'sent';
  return isInvoiceLate(purchaseDate, days, now) ? 'expired' : 'pending';
}
