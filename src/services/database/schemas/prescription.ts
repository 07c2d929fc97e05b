import { boolean, date, integer, optional, text } from '../fields';
import { defineSchema } from '../schema';

/** The picture of a prescription, sent or not sent yet. */
export const PrescriptionSchema = defineSchema({
  name: 'Prescriptions',
  primaryKey: 'uuid',
  fields: {
    uuid: text(),
    status: text(),
    count: integer(),
    location: text(),
    filename: text(),
    created_at: date(),
    purchaseCode: optional(text()),
    sequenceCode: optional(text()),
    purchaseDate: optional(date()),
    remoteId: optional(integer()),
    source: optional(text()),
    uploadedAt: optional(date()),
    statusValidationAI: optional(boolean()),
    reasonValidationAI: optional(text()),
  },
});
