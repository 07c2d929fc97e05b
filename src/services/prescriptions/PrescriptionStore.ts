import { files } from '@/platform/files';
import type { CurrentSale } from '@/records/purchase';
import {
  type ChangesOf,
  type FilterValue,
  loadSchemas,
  PictureOwnerSchema,
  PrescriptionSchema,
  type RecordOf,
  withDatabase,
  withKey,
} from '@/services/database';
import { defaultDateFormat } from '@/services/dates';
import { getItem, setItem } from '@/services/storage';
import { uuid } from '@/services/text';
import { extensionOf } from './extensionOf';
import type { PrescriptionValidationAIResult } from './types';

export const PRESCRIPTION_STATUS = {
  TO_SEND: 'TO_SEND',
  UPLOAD_SUCCESS: 'UPLOAD_SUCCESS',
  /** The last attempt to send it failed, or its purchase doesn't know of it yet. */
  UPLOAD_ERROR: 'UPLOAD_ERROR',
} as const;

/** A prescription's picture or PDF of this device, as it was when it was found. */
export type PrescriptionRecord = RecordOf<typeof PrescriptionSchema> & {
  /** The card that it was taken for; older records know none. */
  readonly cardNumber?: string | null;
  /** False once it has been deleted. */
  readonly isValid: () => boolean;
};

type Maybe<Value> = Value | null | undefined;

/** All records, as they are now. */
let stored: readonly RecordOf<typeof PrescriptionSchema>[] | undefined;

const COUNT = 'prescriptions-pictures-count';

/**
 * The prescriptions' pictures that were taken on this device: those that wait to be sent, and those
 * that have been. One store is made for one question or one change:
 * `new PrescriptionStore().toSend().ofPerson(cpf).find()`.
 */
export class PrescriptionStore {
  private readonly conditions: string[] = [];
  private readonly values: FilterValue[] = [];
  private owner: { readonly cpf: Maybe<string> } | undefined;
  private isOrdered = false;

  toSend() {
    const { TO_SEND, UPLOAD_ERROR } = PRESCRIPTION_STATUS;
    return this.where('status IN', [TO_SEND, UPLOAD_ERROR]);
  }

  toRejectedByAIAndTOSend() {
    return this.where('statusValidationAI =', false).where('status =', PRESCRIPTION_STATUS.TO_SEND);
  }

  withSale({ purchaseCode, sequenceCode }: CurrentSale) {
    return this.where('purchaseCode =', textOf(purchaseCode)).where(
      'sequenceCode =',
      textOf(sequenceCode),
    );
  }

  /**
   * Leaves out what belongs to others than the person with this CPF. Every screen asks so: pictures
   * outlast the sign-out.
   */
  ofPerson(cpf: Maybe<string>) {
    this.owner = { cpf };
    return this;
  }

  /** Highest number first. */
  orderByCount() {
    this.isOrdered = true;
    return this;
  }

  /** An empty list when the database can't be read. */
  async find(): Promise<PrescriptionRecord[]> {
    const found = await withDatabase(async (database) => {
      const records = await database.find(PrescriptionSchema, {
        filter: this.conditions.join(' AND '),
        values: this.values,
        ...(this.isOrdered && { sort: 'count', descending: true }),
      });
      const owners = new Map(
        (await database.find(PictureOwnerSchema)).map((owner) => [owner.uuid, owner]),
      );
      const isForeign = ({ uuid: key }: { uuid: string }) =>
        this.owner && owners.has(key) && owners.get(key)?.card !== this.owner.cpf;
      stored ??= await database.live(PrescriptionSchema);
      return Promise.all(
        records
          .filter((record) => !isForeign(record))
          .map(async (record) => ({
            ...record,
            location: await locate(record),
            cardNumber: owners.get(record.uuid)?.cardNumber,
            isValid: () => stored?.some((one) => one.uuid === record.uuid) === true,
          })),
      );
    });
    return found ?? [];
  }

  /**
   * Takes the file into the app's own folder and puts it into the queue of the person with this CPF,
   * for the purchase if there is one. Without an outcome of the check it counts as approved; with an
   * empty one it waits for its verdict. It fails when the picture can't be kept, and whoever calls it
   * tells the user. `cardNumber` is the card that it is for, if not the purchase's.
   */
  async saveNewPicture(
    path: string,
    sale: Maybe<CurrentSale>,
    result: Maybe<Partial<PrescriptionValidationAIResult>>,
    cpf: Maybe<string>,
    cardNumber?: string,
  ) {
    if (!cpf) throw new Error('Nobody would own the picture');
    const folder = await this.initializePaths();
    const count = await this.getCount();
    const filename = `prescription_${Date.now()}.${extensionOf(path)}`;
    const location = `${folder.picture}/${filename}`;
    await files.move(path, location);

    const created = { uuid: uuid(), created_at: new Date() };
    try {
      const database = await loadSchemas();
      await database.write(async (writer) => {
        await writer.create(PictureOwnerSchema, {
          ...created,
          card: cpf,
          cardNumber: (sale?.purchaseCode && sale.cardNumber) || cardNumber || null,
        });
        await writer.create(PrescriptionSchema, {
          ...created,
          status: PRESCRIPTION_STATUS.TO_SEND,
          count,
          location,
          filename,
          purchaseCode: textOf(sale?.purchaseCode),
          sequenceCode: textOf(sale?.sequenceCode),
          purchaseDate: dayOf(sale?.purchaseDate),
          ...(result ?? { statusValidationAI: true, reasonValidationAI: '' }),
        });
      });
    } catch (failure) {
      // Nobody would find it again.
      await files.remove(location).catch(() => undefined);
      throw failure;
    }
    return { uuid: created.uuid, location };
  }

  /** Writes the given fields of a record; one that was removed meanwhile stays removed. */
  async save({ uuid: key, ...changes }: ChangesOf<typeof PrescriptionSchema> & { uuid: string }) {
    const database = await loadSchemas();
    await database.write((writer) =>
      writer.update(PrescriptionSchema, withKey(PrescriptionSchema, key), changes),
    );
  }

  /** Deletes the record; false when the item is none of this device. */
  async removeData(item: Maybe<{ readonly uuid?: string }>) {
    const key = item?.uuid;
    if (!key) return false;
    const database = await loadSchemas();
    await database.write(async (writer) => {
      await writer.remove(PrescriptionSchema, withKey(PrescriptionSchema, key));
      await writer.remove(PictureOwnerSchema, withKey(PictureOwnerSchema, key));
    });
    return true;
  }

  /** Deletes the file, if it can, and the record. */
  async removePicture(item: PrescriptionRecord) {
    await files.remove(item.location).catch(() => undefined);
    return this.removeData(item);
  }

  /** Deletes what the device has kept of a prescription that the service has no longer. */
  async removeSent(remoteId: string) {
    const sent = await this.where('remoteId =', Number(remoteId)).find();
    for (const record of sent) await this.removePicture(record);
  }

  /** The next picture's number. */
  async getCount() {
    const count = (Number.parseInt((await getItem(COUNT)) ?? '', 10) || 0) + 1;
    await setItem(COUNT, String(count));
    return count;
  }

  async initializePaths() {
    await files.makeDirectory(FOLDER);
    return { picture: FOLDER };
  }

  private where(comparison: string, value: FilterValue) {
    this.conditions.push(`${comparison} $${this.values.length}`);
    this.values.push(value);
    return this;
  }
}

const FOLDER = `${files.documents.replace(/^file:\/\//, '')}/Pictures`;

/** An update of the app may have moved its folders. */
async function locate({ location, filename }: RecordOf<typeof PrescriptionSchema>) {
  const present = `${FOLDER}/${filename}`;
  if (location === present) return location;
  const { exists } = await files.getInfo(location).catch(() => ({ exists: false }));
  return exists ? location : present;
}

const textOf = (value: Maybe<string | number>) => (value ? String(value) : null);

/** The day alone. */
function dayOf(date: Maybe<string>) {
  const day = new Date(defaultDateFormat(date) ?? '');
  return Number.isNaN(day.getTime()) ? null : day;
}
