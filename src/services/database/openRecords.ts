import { ObjectDatabase } from './ObjectDatabase';
import type { Schema } from './schema';

import {
  NotifiationDataSchema,
  NotificationMessageSchema,
  NotificationSchema,
} from './schemas/notification';
import { PictureOwnerSchema } from './schemas/pictureOwner';
import { PrescriptionSchema } from './schemas/prescription';
import {
  BankSchema,
  BeneficiarySchema,
  CitySchema,
  EstablishmentSchema,
  InvoiceDataSchema,
  InvoiceInfoSchema,
  InvoicePhotoSchema,
  MotiveSchema,
  PaymentAccountScheme,
  PrescriberSchema,
  PrescriptionsRefundPhotoSchema,
  PrescriptionsRefundSchema,
  ProductsSchema,
  RefundSchema,
  StateSchema,
} from './schemas/refund';
import { SavedUserBiometricsSchema, SavedUserSchema } from './schemas/savedUser';

/**
 * A higher number deletes all records on every phone. A new type of records doesn't need one. No other file
 * uses it yet.
 */
export const schemaVersion = 27;

const schemas: readonly Schema[] = [
  RefundSchema,
  BankSchema,
  BeneficiarySchema,
  PaymentAccountScheme,
  ProductsSchema,
  StateSchema,
  CitySchema,
  PrescriberSchema,
  MotiveSchema,
  InvoicePhotoSchema,
  InvoiceInfoSchema,
  EstablishmentSchema,
  InvoiceDataSchema,
  PrescriptionsRefundSchema,
  PrescriptionsRefundPhotoSchema,
  PictureOwnerSchema,
  PrescriptionSchema,
  NotificationSchema,
  NotificationMessageSchema,
  NotifiationDataSchema,
  SavedUserSchema,
  SavedUserBiometricsSchema,
];

/** Opens the app's database. */
export async function openRecords() {
  const database = await ObjectDatabase.open('records.db', schemas, schemaVersion);
  // If it fails, the next start tries again.
  await forgetPasswords(database).catch(() => undefined);
  return database;
}

/** Earlier versions stored the app's password with the records for biometric sign-in. */
const forgetPasswords = (database: ObjectDatabase) =>
  database.write((writer) =>
    writer.update(
      SavedUserBiometricsSchema,
      { filter: 'password != $0', values: [''] },
      { password: '' },
    ),
  );
