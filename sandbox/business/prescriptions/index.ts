/*
 * Keeps the prescriptions of a family's cards, binds them to purchases and plays the check that
 * refuses pictures. Everything lives in the world's archive, which the fields, the file route and
 * the control request share. Nearly every field first calls `memberOf` or `own`, which throw if
 * the card isn't in the signed-in person's family. A picture goes through the check first, is
 * stored elsewhere, and is then added by its address and bound to a purchase.
 */
import { array, string } from 'yup';
import { storedFile } from '../../firebase';
import { type Context, type Fields, GatewayError } from '../../graphql';
import { HttpError } from '../../router';
import { signedIn } from '../../services/accounts';
import { control, strict } from '../../steering';
import type { World } from '../../world';
import type { Domain } from '../domain';
import { type Archive, addPrescription, archiveOf, bucket, type Prescription, store } from './data';

interface Transaction {
  authorization?: number | null;
  sequence?: number | null;
  timestamp?: string | null;
}

interface Picture {
  source?: string | null;
  cardNumber?: string | null;
  file?: { base64?: string | null; mimeType?: string | null } | null;
}

interface RejectedInput {
  pagination?: { currentPage?: number | null; perPage?: number | null } | null;
  filters?: { beneficiary?: { cardNumber?: string | null } | null } | null;
}

/** The prescriptions of the family's cards, and the check of pictures before they are sent. */
const fields: Fields = {
  Prescription_prescriptionsByCard({ cardNumber }: { cardNumber: string }, context) {
    memberOf(context, cardNumber);
    return archiveOf(context.world).prescriptions.filter((one) => one.cardNumber === cardNumber);
  },

  Prescription_prescriptionsOfTransaction(
    { cardNumber, transaction }: { cardNumber: string; transaction: Transaction },
    context,
  ) {
    memberOf(context, cardNumber);
    const { purchases, prescriptions } = archiveOf(context.world);
    const ids = purchases.get(purchaseKey(transaction));
    // A purchase without bound prescriptions has no set, and the answer is then an empty list
    // instead of an error.
    return prescriptions.filter(({ id }) => ids?.has(id));
  },

  Prescription_addPrescription(
    {
      source,
      uploadInfo: { cardNumber, cpf, source: sender },
    }: {
      source?: { url?: string | null } | null;
      uploadInfo: { cardNumber?: string | null; cpf?: string | null; source?: string | null };
    },
    context,
  ): Prescription {
    memberOf(context, cardNumber);
    // This is the CPF of the signed-in person, even if the card belongs to a dependent.
    if (cpf !== signedIn(context.world, context.claims).cpf) throw wrong('cpf');
    if (sender !== 'MOBILE_APP') throw wrong('source');
    const url = source?.url ?? '';
    const file = storedFile(context.world, url);
    // Decoding comes before splitting, because a slash within a stored name may be written as
    // '%2F': 'a%2Ffoto.png' gives 'foto.png'.
    const name = decodeURIComponent(url).split('/').at(-1);
    if (!file || !name) throw wrong('url');
    return addPrescription(context.world, archiveOf(context.world), file, {
      cardNumber: String(cardNumber),
      identity: cpf,
      uploadedAt: new Date().toISOString(),
      name,
    });
  },

  Prescription_bindPrescription(
    { prescriptionIDs, transaction }: { prescriptionIDs: string[]; transaction: Transaction },
    context,
  ) {
    // All ids are checked before any is bound, so one unknown id or foreign card leaves the
    // purchase as it was.
    for (const id of prescriptionIDs) own(context, id);
    bindPrescriptions(context.world, transaction, prescriptionIDs);
    return true;
  },

  Prescription_removePrescription({ id }: { id: string }, context) {
    const archive = archiveOf(context.world);
    const removed = own(context, id);
    archive.prescriptions = archive.prescriptions.filter((one) => one !== removed);
    archive.files.delete(removed.name);
    // Without this, `hasPrescription` would still count the removed one. A set that becomes empty
    // may stay, because only its size matters there.
    for (const ids of archive.purchases.values()) ids.delete(id);
    return true;
  },

  PrescriptionProcessor_checkPrescriptionValidationAI({ input }: { input: Picture }, context) {
    if (input.source !== 'MOBILEAPP') throw wrong('source');
    const { parameters } = memberOf(context, input.cardNumber).company;
    // Parameters are texts, so the value is compared with 'true' and not used as a boolean.
    return parameters.some(({ name, value }) => name === 'ValidaReceitaIA' && value === 'true');
  },

  PrescriptionProcessor_validatePrescritionAI({ input }: { input: Picture }, context) {
    const { world } = context;
    const { beneficiary } = memberOf(context, input.cardNumber);
    if (input.source !== 'MOBILEAPP') throw wrong('source');
    // `mimeType` must be 'JPEG' even when the content is a PDF. The real type is found from the
    // first bytes below.
    if (!input.file?.base64 || input.file.mimeType !== 'JPEG') throw wrong('file');
    const archive = archiveOf(world);
    const { reasons } = archive;
    // An accepted picture isn't stored here. It gets into the archive only through
    // `Prescription_addPrescription`.
    if (reasons.length === 0) return { valid: true, invalidPrescriptionMessage: [] };

    const content = Buffer.from(input.file.base64, 'base64');
    const isPdf = content.subarray(0, 5).toString('latin1') === '%PDF-';
    const name = `rejected_${Date.now()}.${isPdf ? 'pdf' : 'jpeg'}`;
    const type = isPdf ? 'application/pdf' : 'image/jpeg';
    // Added at the front, since the list is kept with the newest first and its pages are cut in
    // that order.
    archive.rejected.unshift({
      url: store(world, archive, name, { type, content }),
      status: 'REJECTED',
      fileNameStorage: name,
      reasons,
      beneficiary: { cardNumber: String(input.cardNumber), name: beneficiary.person.name },
      createdAt: new Date().toISOString(),
    });
    return { valid: false, invalidPrescriptionMessage: reasons };
  },

  PrescriptionProcessor_listRejectedPrescriptionPreTransaction(
    { inputs }: { inputs?: RejectedInput | null },
    context,
  ) {
    const cardNumber = inputs?.filters?.beneficiary?.cardNumber;
    memberOf(context, cardNumber);
    const perPage = inputs?.pagination?.perPage ?? 10;
    const currentPage = inputs?.pagination?.currentPage ?? 1;
    const all = archiveOf(context.world).rejected.filter(
      ({ beneficiary }) => beneficiary.cardNumber === cardNumber,
    );
    // Pages count from 1. With 23 pictures and 10 per page there are 3 pages; page 3 takes
    // positions 20 to 29, finds 3 pictures and has no next page. Without pictures there are 0
    // pages, and page 1 has no next one either.
    const totalPageCount = Math.ceil(all.length / perPage);
    return {
      edges: all
        .slice((currentPage - 1) * perPage, currentPage * perPage)
        .map((node) => ({ node })),
      pageInfo: {
        hasNextPage: currentPage < totalPageCount,
        hasPreviousPage: currentPage > 1,
        totalCount: all.length,
        totalPageCount,
        perPage,
        currentPage,
      },
    };
  },
};

export const prescriptions: Domain = {
  fields,
  routes: [
    {
      method: 'GET',
      path: `/${bucket}/:name`,
      handle({ params, query }, world) {
        const file = archiveOf(world).files.get(params.name ?? '');
        if (!file) throw new HttpError(404, 'No such file');
        // The key is the name of a query parameter, not a value: the address ends in '?sig7919',
        // for example. So the test is whether the parameter exists.
        if (!query.has(file.key)) throw new HttpError(403, 'The key opens another file');
        const { type, content } = file;
        // The initial sheets have a function as content, so they are drawn only when somebody
        // opens them, and again each time.
        return {
          headers: { 'content-type': type },
          body: typeof content === 'function' ? content() : content,
        };
      },
    },
  ],
  steering: [
    /** Sets why the check refuses the next pictures. With an empty list it accepts them. */
    control(
      'prescriptions',
      strict({ reasons: array().of(string().required()).required() }),
      ({ reasons }, world) => {
        // Replaces the array instead of changing it. Pictures refused earlier hold the old array
        // and so keep their own reasons.
        archiveOf(world).reasons = reasons;
      },
    ),
  ],
};

/**
 * Adds to what the purchase already has. The set drops repeated ids: binding '700125' and later
 * '700125' and '700128' leaves two. The caller must check that the ids exist and whose they are.
 */
export function bindPrescriptions(world: World, purchase: Transaction, ids: string[]): void {
  const { purchases } = archiveOf(world);
  const key = purchaseKey(purchase);
  purchases.set(key, new Set([...(purchases.get(key) ?? []), ...ids]));
}

/** Whether a purchase has a prescription. */
export const hasPrescription = (world: World, purchase: Transaction): boolean =>
  Boolean(archiveOf(world).purchases.get(purchaseKey(purchase))?.size);

function purchaseKey({ authorization, sequence }: Transaction): string {
  // Zero is refused like a missing number. The dash keeps pairs apart: 81 and 23 give '81-23',
  // while 8 and 123 give '8-123'.
  if (!authorization || !sequence) throw wrong('transaction');
  return `${authorization}-${sequence}`;
}

/** The family member who has this card, and the company that gave it. */
function memberOf({ world, claims }: Context, cardNumber: string | null | undefined) {
  for (const { beneficiary, company } of signedIn(world, claims).profiles) {
    // The test for an active card matters when `cardNumber` is undefined. Otherwise a member
    // without a card would match it, as undefined equals undefined.
    const found = [beneficiary, ...beneficiary.dependents].find(
      ({ activeCard }) => activeCard && activeCard.number === cardNumber,
    );
    if (found) return { beneficiary: found, company };
  }
  throw new GatewayError('Forbidden resource', { statusCode: 403 });
}

/**
 * An unknown id gives 404, and a prescription of a card outside the family 403. The result is the
 * archive's own object, which lets the removal find it by identity.
 */
function own(context: Context, id: string): Prescription {
  const { prescriptions }: Archive = archiveOf(context.world);
  const found = prescriptions.find((one) => one.id === id);
  if (!found) throw new GatewayError('Prescription not found', { statusCode: 404 });
  memberOf(context, found.cardNumber);
  return found;
}

const wrong = (name: string) => new GatewayError(`${name} is not valid`, { statusCode: 400 });
