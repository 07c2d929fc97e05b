import { boolean, date, text } from '../fields';
import { defineSchema } from '../schema';

/** An account that the phone keeps for the next sign-in. Login and password are encrypted. */
export const SavedUserSchema = defineSchema({
  name: 'savedUser',
  primaryKey: 'uuid',
  fields: { uuid: text(), login: text(), password: text(), name: text() },
});

/** An account for sign-in by biometrics. Login and tokens are encrypted. The password is always empty. */
export const SavedUserBiometricsSchema = defineSchema({
  name: 'savedUserBiometrics',
  primaryKey: 'uuid',
  fields: {
    uuid: text(),
    login: text(),
    password: text(),
    name: text(),
    isBiometricActive: boolean(),
    showBiometricModal: boolean(),
    lastModalAppearanceDate: date(),
    accessToken: text(),
    refreshToken: text(),
  },
});
