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

/** A higher number deletes all records on every phone. */
const schemaVersion = 27;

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
export const openRecords = () => ObjectDatabase.open('records.db', schemas, schemaVersion);
