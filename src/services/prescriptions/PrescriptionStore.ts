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
import { extensionOf, uuid } from '@/services/text';
import type { PrescriptionValidationAIResult } from './types';

export const PRESCRIPTION_STATUS = {
  TO_SEND: 'TO_SEND',
  UPLOAD_SUCCESS: 'UPLOAD_SUCCESS',
  /** The last attempt to send the picture failed, or it is not bound to its purchase yet. */
  UPLOAD_ERROR: 'UPLOAD_ERROR',
} as const;

/** The picture or PDF of a prescription on this phone, as it was when it was read. */
export type PrescriptionRecord = RecordOf<typeof PrescriptionSchema> & {
  /** The card for which it was taken. Older records don't have it. */
  readonly cardNumber?: string | null;
  /** False if the record has been deleted since. */
  readonly isValid: () => boolean;
};

/** The person who takes pictures, in the profile that the person has chosen. */
export type PictureOwner = {
  readonly cpf: Maybe<string>;
  readonly profileId: Maybe<string>;
  /** The cards of the person's other profiles. They tell whose an older picture is. */
  readonly otherCards: readonly string[];
};

type Maybe<Value> = Value | null | undefined;

/** All records, kept up to date by the database. */
let stored: readonly RecordOf<typeof PrescriptionSchema>[] | undefined;

const COUNT = 'prescriptions-pictures-count';

/**
 * The pictures of prescriptions that were taken on this phone, sent or not. Create a new store for each
 * query or change: `new PrescriptionStore().toSend().ofOwner(owner).find()`.
 */
export class PrescriptionStore {
  private readonly conditions: string[] = [];
  private readonly values: FilterValue[] = [];
  private owner: PictureOwner | undefined;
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
   * Finds only pictures that this person took under this profile. Every screen has to use it, because the
   * phone keeps the pictures after a sign-out, and each company may only get those of its own profile.
   */
  ofOwner(owner: PictureOwner) {
    this.owner = owner;
    return this;
  }

  /** Sorts by `count`, the highest number first. */
  orderByCount() {
    this.isOrdered = true;
    return this;
  }

  /** Gives the matching records, or an empty list if the database can't be read. */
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
      stored ??= await database.live(PrescriptionSchema);
      return Promise.all(
        records
          .filter((record) => !this.owner || isOwnedBy(this.owner, owners.get(record.uuid)))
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
   * Moves the file into the app's folder and adds it to the pictures that wait to be sent. If `result` is
   * missing, the picture counts as approved; if it is an empty record, the check has yet to come.
   * `cardNumber` is the card for which it was taken, if not the purchase's. Fails if the picture can't be
   * stored; the caller has to tell the user.
   */
  async saveNewPicture(
    path: string,
    sale: Maybe<CurrentSale>,
    result: Maybe<Partial<PrescriptionValidationAIResult>>,
    { cpf, profileId }: PictureOwner,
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
          profileId: profileId || null,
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
      // Without its record the file would never be found again.
      await files.remove(location).catch(() => undefined);
      throw failure;
    }
    return { uuid: created.uuid, location };
  }

  /** Changes the given fields of a record. Doesn't create a record that has been removed. */
  async save({ uuid: key, ...changes }: ChangesOf<typeof PrescriptionSchema> & { uuid: string }) {
    const database = await loadSchemas();
    await database.write((writer) =>
      writer.update(PrescriptionSchema, withKey(PrescriptionSchema, key), changes),
    );
  }

  /** Deletes the record. Gives false if the item is not stored on this phone. */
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

  /** Deletes the file and the record. If the file can't be deleted, the record still is. */
  async removePicture(item: PrescriptionRecord) {
    await files.remove(item.location).catch(() => undefined);
    return this.removeData(item);
  }

  /** Deletes the phone's copy of a prescription that was removed from the service. */
  async removeSent(remoteId: string) {
    const sent = await this.where('remoteId =', Number(remoteId)).find();
    for (const record of sent) await this.removePicture(record);
  }

  /** Gives the number for the next picture. */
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

/** Whether the owner took the picture. A picture without a noted owner is everybody's. */
function isOwnedBy(
  { cpf, profileId, otherCards }: PictureOwner,
  noted: RecordOf<typeof PictureOwnerSchema> | undefined,
) {
  if (!noted) return true;
  if (noted.card !== cpf) return false;
  if (noted.profileId) return noted.profileId === profileId;
  return !noted.cardNumber || !otherCards.includes(noted.cardNumber);
}

const FOLDER = `${files.documents.replace(/^file:\/\//, '')}/Pictures`;

/** Finds the file, whose folder may have moved with an update of the app. */
async function locate({ location, filename }: RecordOf<typeof PrescriptionSchema>) {
  const present = `${FOLDER}/${filename}`;
  if (location === present) return location;
  const { exists } = await files.getInfo(location).catch(() => ({ exists: false }));
  return exists ? location : present;
}

const textOf = (value: Maybe<string | number>) => (value ? String(value) : null);

/** The day without the time. */
function dayOf(date: Maybe<string>) {
  const day = new Date(defaultDateFormat(date) ?? '');
  return Number.isNaN(day.getTime()) ? null : day;
}
