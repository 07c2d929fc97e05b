import { boolean, date, optional, text } from '../fields';
import { defineSchema } from '../schema';

/** The owner of a prescription's picture. The record has the same `uuid` as the picture. */
export const PictureOwnerSchema = defineSchema({
  name: 'beneficiary',
  primaryKey: 'uuid',
  fields: {
    uuid: text(),
    /** The CPF of the signed-in person, and not the card's number, because cards get replaced. */
    card: text(),
    /** The card for which the picture was taken: that of the purchase or of a family member. */
    cardNumber: optional(text()),
    /** The profile under which the picture was taken. Older records don't have it. */
    profileId: optional(text()),
    terms: optional(boolean()),
    onboarding: optional(boolean()),
    created_at: date(),
  },
});
