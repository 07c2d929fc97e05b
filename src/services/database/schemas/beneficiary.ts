import { boolean, date, optional, text } from '../fields';
import { defineSchema } from '../schema';

/** Declared so that the database has it; nothing writes it. */
export const BeneficiarySchema = defineSchema({
  name: 'beneficiary',
  primaryKey: 'uuid',
  fields: {
    uuid: text(),
    card: text(),
    terms: optional(boolean()),
    onboarding: optional(boolean()),
    created_at: date(),
  },
});
