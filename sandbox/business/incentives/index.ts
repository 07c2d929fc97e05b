/*
 * Takes requests for the incentive in two ways: with uploaded documents, or for a list of known
 * pharmacy purchases. Both end in `register`, which adds the request to the person's wallet. The
 * second way also keeps a list of purchases per person, so that one purchase isn't asked for
 * twice. It relies on earlier steps in other domains: the purchase's invoice must have been
 * accepted and a prescription bound to it.
 */
import { storedFile } from '../../firebase';
import { type Context, type Fields, GatewayError } from '../../graphql';
import { signedIn } from '../../services/accounts';
import { type World, worldData } from '../../world';
import type { Domain } from '../domain';
import { hasPrescription } from '../prescriptions';
import { findPurchase, transactionOf } from '../statement';
import { addIncentiveRequest } from '../wallet/data';
import { walletOf } from '../wallet/walletOf';

interface Documents {
  prescriptionUrls: string[];
  receiptUrl: string;
  merchantName: string;
}

interface PharmacyRequest {
  store?: { nameEstablishment?: string | null } | null;
  payment?: { total?: number | null } | null;
  purchase?: { purchaseCode?: string | null; cardNumber?: string | null } | null;
  prescriptionUrls?: string[] | null;
  receiptCode?: string | null;
  dependent?: { name?: string | null } | null;
}

interface Sent {
  purchaseCode: string;
  incentiveStatus: string;
}

/** The purchases for which people have asked for an incentive, by the person's CPF. */
const sentBy = worldData(() => new Map<string, Sent[]>());

/** Requests of the health incentive, by documents or for purchases of the pharmacy benefit. */
const fields: Fields = {
  VornaWallet_pharmacyBenefitIncentivesAlreadySent: (_: unknown, context) => {
    walletOf(context);
    return ownRequests(context);
  },

  VornaWallet_requestIncentive({ input }: { input: Documents }, context) {
    const { prescriptionUrls, receiptUrl, merchantName } = input;
    if (prescriptionUrls.length !== 1) throw wrong('prescriptionUrls must hold one address');
    // The prescription and the receipt must both have been uploaded before, because the request
    // holds just their addresses.
    for (const url of [...prescriptionUrls, receiptUrl]) checkStored(context.world, url);
    if (!merchantName) throw wrong('merchantName must not be empty');
    return register(context, merchantName, null);
  },

  VornaWallet_requestPharmacyBenefitIncentive({ input }: { input: PharmacyRequest[] }, context) {
    if (input.length === 0) throw wrong('input must not be empty');
    const sent = ownRequests(context);
    // `codeOf` throws at the first request that isn't complete. This happens before `sent`
    // changes, so one bad purchase refuses the whole list.
    const codes = input.map((request) => codeOf(request, context));
    // The set finds a purchase that is twice in this input: ['11', '11'] gives a size of 1, less
    // than 2. `isOpen` finds those from earlier requests.
    if (new Set(codes).size < codes.length || codes.some((code) => isOpen(sent, code))) {
      throw wrong('An incentive was asked for already');
    }
    sent.push(...codes.map((purchaseCode) => ({ purchaseCode, incentiveStatus: 'in_analysis' })));
    // Each purchase becomes a request of its own in the wallet, but the answer describes just the
    // last one. The check for an empty input ensures that there is one.
    return input
      .map(({ store, payment }) =>
        register(context, store?.nameEstablishment ?? '', payment?.total ?? null),
      )
      .at(-1);
  },
};

export const incentives: Domain = { fields };

function ownRequests({ world, claims }: Context): Sent[] {
  const { cpf } = signedIn(world, claims);
  const all = sentBy(world);
  const own = all.get(cpf) ?? [];
  // Puts a new list into the map at once. Callers push to the returned array, and without this
  // line a person's first requests would be lost.
  all.set(cpf, own);
  return own;
}

/** Checks that the request has all documents of its purchase, and gives the purchase's number. */
function codeOf(request: PharmacyRequest, context: Context): string {
  const { purchase, prescriptionUrls, receiptCode, dependent } = request;
  const code = purchase?.purchaseCode ?? '';
  const known = findPurchase(context, code);
  // The card must be the one that paid, so a purchase number with another card is treated like an
  // unknown purchase.
  if (!known || known.cardNumber !== purchase?.cardNumber) throw wrong('Purchase not found');
  // `danfeKeySended` becomes true when the invoices domain accepts the purchase's invoice. The
  // prescription is looked up by the purchase's transaction, not by the addresses in the request.
  if (!known.danfeKeySended || !hasPrescription(context.world, transactionOf(known))) {
    throw wrong('A document is missing');
  }
  if (!prescriptionUrls) throw wrong('prescriptionUrls must be given');
  for (const url of prescriptionUrls) checkStored(context.world, url);
  if (receiptCode !== '0') throw wrong('receiptCode must be "0"');
  const own = signedIn(context.world, context.claims).profiles.some(
    ({ beneficiary }) => beneficiary.activeCard?.number === known.cardNumber,
  );
  // For the person's own card `dependent` must be null itself; if it is left out, it is undefined
  // and the request is refused. For any other card, null is refused.
  if (own !== (dependent === null)) throw wrong('dependent does not fit the card');
  return code;
}

/** Whether there is a request for the purchase already. Refused and failed ones don't count. */
const isOpen = (sent: Sent[], code: string) =>
  sent.some(
    ({ purchaseCode, incentiveStatus }) =>
      purchaseCode === code && !['rejected', 'error'].includes(incentiveStatus),
  );

function checkStored(world: World, url: string): void {
  if (!storedFile(world, url)) throw wrong(`No stored file: ${url}`);
}

/**
 * Adds the request to the wallet and shapes the answer for both fields. `value` is null if no
 * total is known, as with documents. The account holder's first name is the text before the first
 * space, so 'Ana Beatriz Moreira' gives 'Ana'.
 */
function register(context: Context, merchantName: string, value: number | null) {
  const { name, cpf } = signedIn(context.world, context.claims);
  const { incentiveFriendlyId, incentiveStatus } = addIncentiveRequest(
    walletOf(context),
    merchantName,
    value,
  );
  return {
    id: incentiveFriendlyId,
    status: incentiveStatus,
    accountHolder: { id: cpf, firstName: name.split(' ')[0], document: cpf },
  };
}

const wrong = (message: string) => new GatewayError(message, { statusCode: 400 });
