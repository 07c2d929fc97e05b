import { boolean, date, optional, text } from '../fields';
import { defineSchema } from '../schema';

/** Whose a prescription's picture is, and for whom; the record has the picture's `uuid`. */
export const PictureOwnerSchema = defineSchema({
  name: 'beneficiary',
  primaryKey: 'uuid',
  fields: {
    uuid: text(),
    /** The CPF of who was signed in: cards get replaced. */
    card: text(),
    /** The card that the picture was taken for: that of the purchase or of a member of the family. */
    cardNumber: optional(text()),
    terms: optional(boolean()),
    onboarding: optional(boolean()),
    created_at: date(),
  },
});
