/*
 * Turns the input of a refund request into a stored `RefundRequest`, and throws a 400 error naming
 * the part that fails a check here. `acceptRequest` settles who asks and for whom, checks the
 * account, reason, receipt and dates, then passes products to `readItem` and the shop to
 * `readEstablishment`. The new request joins the list that `refundsOf` gives for the world. This
 * append comes last, so a rejected input leaves the list as it was.
 */
import { type Context, GatewayError } from '../../graphql';
import { digits, profileOfCard, signedIn } from '../../services/accounts';
import { catalogue } from '../products/data';
import {
  cents,
  type Item,
  type PaymentAccount,
  type RefundRequest,
  refundsOf,
  requestReasons,
} from './data';
import { banks, cities, pharmacies } from './places';

interface Code {
  code?: string | null;
  digit?: string | null;
  type?: string | null;
}

export interface AccountInput {
  id?: string | null;
  beneficiary?: string | null;
  document?: Code | null;
  name?: string | null;
  bankCode?: string | null;
  agency?: Code | null;
  account?: Code | null;
}

interface Product {
  id: string;
  name?: string | null;
  quantity: number;
  unitValue: number;
  totalValue: number;
}

export interface RequestInput {
  paymentAccount?: AccountInput | null;
  beneficiary: string;
  establishment: {
    id?: string | null;
    name?: string | null;
    neighborhood?: string | null;
    document?: string | null;
    city?: string | null;
  };
  prescriptions: {
    date?: string | null;
    products: Product[];
    hasPrescription: boolean;
    prescriber?: { enrollment?: string | null; council?: string | null } | null;
    document?: string | null;
  }[];
  receipt: { entry: string; document: string };
  requestTimestamp: string;
  purchaseDate: string;
  source?: string | null;
  reason: string;
}

/** Accepts a request only if all its ids exist and its amounts are right. It is listed at once. */
export function acceptRequest(
  request: RequestInput,
  cardNumber: string | null | undefined,
  context: Context,
): RefundRequest {
  const { world, claims } = context;
  const requester = signedIn(world, claims);
  const profile = profileOfCard(requester, cardNumber);
  if (!profile) throw wrong('cardNumber');
  const { beneficiary: holder, company } = profile;
  const person = [holder, ...holder.dependents].find(
    (one) => one.profile.id === request.beneficiary,
  );
  // An id outside the card holder's family and a family member without an active card end in the
  // same error.
  if (!person?.activeCard) throw wrong('beneficiary');

  const asksForAccount = company.parameters.some(
    ({ name, value }) => name === 'ReembolsoExigeConta' && value === 'true',
  );
  // An account that is sent gets checked even when the company doesn't ask for one. The result is
  // dropped here; the call matters for what it throws.
  if (request.paymentAccount) readAccount(request.paymentAccount);
  else if (asksForAccount) throw wrong('paymentAccount');

  const motive = requestReasons.find(({ id }) => id === request.reason);
  if (!motive) throw wrong('reason');
  const { documents, requests } = refundsOf(world);
  if (!/^\d+$/.test(request.receipt.entry)) throw wrong('receipt.entry');
  if (documents.get(request.receipt.document)?.type !== 'RECEIPT') throw wrong('receipt.document');
  // The comparison is negated so that an unreadable date fails too: `Date.parse` gives NaN, and
  // `NaN < now` is false. Rewriting it as `>=` would let such dates through. The next check relies
  // on the same trick, with an hour of tolerance on either side.
  if (!(Date.parse(request.purchaseDate) < Date.now())) throw wrong('purchaseDate');
  if (!(Math.abs(Date.parse(request.requestTimestamp) - Date.now()) <= 60 * 60 * 1000)) {
    throw wrong('requestTimestamp');
  }

  // With 4 requests in the list the id is 59012, its first prescription is 590120 and the second
  // item of that one is 5901201. New ids stay distinct only while no entries leave the list.
  const id = String(59_000 + requests.length * 3);
  const prescriptions = request.prescriptions.map((prescription, at) => {
    const { products, hasPrescription, document, prescriber, date } = prescription;
    // A document that is sent must be a known prescription even if `hasPrescription` is false. If
    // it is true, the document, the date and both prescriber fields are required.
    if (document && documents.get(document)?.type !== 'PRESCRIPTION') throw wrong('document');
    if (hasPrescription && (!document || !date || !prescriber?.enrollment || !prescriber.council)) {
      throw wrong('prescriptions');
    }
    const items = products.map((product, place) => readItem(product, `${id}${at}${place}`));
    return { id: `${id}${at}`, issuedAt: date ?? null, prescriber: null, items };
  });
  const items = prescriptions.flatMap((prescription) => prescription.items);
  // Catches an empty list of prescriptions as well as prescriptions without products.
  if (items.length === 0) throw wrong('prescriptions');

  const accepted = {
    owner: requester.cpf,
    id,
    status: 'AWAITING_VALIDATION',
    validation: 'PENDING',
    source: request.source ?? '',
    beneficiary: {
      id: person.profile.id,
      name: person.person.name,
      document: { code: person.person.identity, type: 'CPF' },
    },
    establishment: readEstablishment(request.establishment),
    receiptNumber: request.receipt.entry,
    totalValue: cents(items.reduce((sum, { total }) => sum + total, 0)),
    refundValue: null,
    purchaseTimestamp: request.purchaseDate,
    requestTimestamp: request.requestTimestamp,
    analysisTimestamp: null,
    processingTimestamp: null,
    expectedPaymentTimestamp: null,
    prescriptions,
    requestMotive: motive,
    requestMotiveCancel: null,
  } as const;
  requests.push(accepted);
  return accepted;
}

export function readAccount(input: AccountInput): Omit<PaymentAccount, 'id'> {
  const { name, document, bankCode, agency, account } = input;
  const bank = banks.find(({ code }) => code === bankCode);
  if (!name || !bank?.code || !bank.name) throw wrong('bankAccount');
  // The length is tested on what `digits` returns, while the result keeps the code as it was sent.
  if (digits(document?.code ?? '').length !== 11 || document?.type !== 'CPF')
    throw wrong('document');
  if (!agency?.code || !account?.code || account.type !== 'CHECKING_ACCOUNT')
    throw wrong('account');
  return {
    name,
    bank: { code: bank.code, name: bank.name },
    agency: { code: agency.code, digit: agency.digit ?? null },
    account: { code: account.code, digit: account.digit ?? null, type: account.type },
    document: { code: document.code ?? '', type: document.type },
  };
}

function readItem({ id, quantity, unitValue, totalValue }: Product, itemId: string): Item {
  if (!catalogue.some(({ product }) => product.id === id)) throw wrong('product');
  // An amount must be above zero, which also rules out NaN, and `cents` must leave it unchanged.
  // The exact comparison of the total below depends on that.
  const isWhole = [unitValue, totalValue].every((value) => value > 0 && cents(value) === value);
  if (!isWhole || quantity < 1 || totalValue !== cents(unitValue * quantity)) throw wrong('value');
  return {
    id: itemId,
    product: { id },
    valid: true,
    quantity,
    unitValue,
    total: totalValue,
    reasons: [],
    refundValue: null,
  };
}

function readEstablishment({
  id,
  name,
  neighborhood,
  document,
  city,
}: RequestInput['establishment']) {
  const known = pharmacies.find((pharmacy) => pharmacy.id === id);
  if (id && !known) throw wrong('establishment.id');
  const town = cities.find((one) => one.id === city);
  const code = digits(document ?? '');
  // These fields are required even with a known id, although the known pharmacy is then returned
  // in place of the typed values.
  if (!name || !neighborhood || !town || !code) throw wrong('establishment');
  const typed = { phone: null, validated: false, document: { code, type: 'CNPJ' } };
  return known ?? { ...typed, id: null, name, neighborhood, city: town };
}

/**
 * Builds the error without throwing it, so callers write `throw` themselves and TypeScript can
 * narrow the checked values afterwards.
 */
const wrong = (name: string) => new GatewayError(`${name} is not valid`, { statusCode: 400 });
