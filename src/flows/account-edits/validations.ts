/*
 * Turns form values into flags for broken rules, and those flags into labelled rows for the forms.
 * The password and PIN checks put the values through text helpers and pass the flags to
 * withSubmit, which derives whether the form may be sent. The functions passwordRules and
 * cardPinRules then read the same object, and a missing flag gives a row without a result. No
 * state is kept between calls.
 */
import {
  isValidEmail,
  passwordAndConfirmationIsEquals,
  passwordCardAndConfirmationIsEquals,
  passwordCardHasMinimumLength,
  passwordCardHasNumber,
  passwordCardHasNumberSequence,
  passwordCardHasNumberSequenceContinuous,
  passwordCardIsBirthDate,
  passwordHasMinimumLength,
  passwordHasNumber,
  passwordHasUppercaseLetter,
} from '@/services/text';

// The rules for passwords, PINs and e-mail addresses. Until all fields are filled in, no rule has a result.

export type PasswordValues = {
  readonly currentPassword?: string;
  readonly newPassword?: string;
  readonly confirmNewPassword?: string;
};

type EmailValues = { readonly newEmail?: string; readonly password?: string };

/**
 * In the rule flags, true means broken, false means kept and a missing key means not checked yet.
 * The keys enableSubmitButton and showValidations share the type but are no faults: true is the
 * good case there.
 */
type Errors<Name extends string> = { readonly [Key in Name]?: boolean };

type PasswordValidations = Errors<
  | 'enableSubmitButton'
  | 'showValidations'
  | 'equalsPasswordValidationError'
  | 'lengthValidationError'
  | 'numberValidationError'
  | 'uppercaseLetterValidationError'
>;

export type CardPinValidations = Errors<
  | 'enableSubmitButton'
  | 'showValidations'
  | 'equalsPasswordValidationError'
  | 'lengthValidationError'
  | 'numberValidationError'
  | 'numberSequenceValidationError'
  | 'numberSequenceContinuousValidationError'
  | 'numberIsBirthDateValidationError'
>;

export const getChangePasswordValidations = (values: PasswordValues = {}): PasswordValidations => {
  const { currentPassword, newPassword, confirmNewPassword } = values;
  // An empty string counts as not filled in, like undefined.
  if (!currentPassword || !newPassword || !confirmNewPassword) return {};
  // If just the uppercase rule is broken, three flags are false and uppercaseLetterValidationError
  // is true, so enableSubmitButton becomes false.
  return withSubmit({
    equalsPasswordValidationError: !passwordAndConfirmationIsEquals(
      newPassword,
      confirmNewPassword,
    ),
    lengthValidationError: !passwordHasMinimumLength(newPassword),
    numberValidationError: !passwordHasNumber(newPassword),
    uppercaseLetterValidationError: !passwordHasUppercaseLetter(newPassword),
  });
};

/** `isPinOnly` is for the new interface's forms, which do not ask for the app password. */
export const getChangePasswordCardValidations = (
  values: PasswordValues = {},
  isPinOnly = false,
  birthDate?: string | null,
): CardPinValidations => {
  const { currentPassword, newPassword: pin, confirmNewPassword } = values;
  // With isPinOnly a missing app password is accepted; the PIN and its confirmation are needed in
  // both modes.
  if (!pin || !confirmNewPassword || !(currentPassword || isPinOnly)) return {};
  // The first three helpers test for something required, so their results are negated. The last
  // three look for a forbidden pattern, so true is already the fault.
  return withSubmit({
    equalsPasswordValidationError: !passwordCardAndConfirmationIsEquals(pin, confirmNewPassword),
    lengthValidationError: !passwordCardHasMinimumLength(pin),
    numberValidationError: !passwordCardHasNumber(pin),
    numberSequenceValidationError: passwordCardHasNumberSequence(pin),
    numberSequenceContinuousValidationError: passwordCardHasNumberSequenceContinuous(pin),
    numberIsBirthDateValidationError: passwordCardIsBirthDate(pin, birthDate),
  });
};

/**
 * Tests the address alone; the password just has to be filled in. The result has no
 * showValidations and no rule flags.
 */
export const getChangeEmailValidations = ({
  newEmail,
  password,
}: EmailValues = {}): {
  readonly enableSubmitButton?: boolean;
} => (password && newEmail ? { enableSubmitButton: isValidEmail(newEmail) } : {});

/** The rules for the app password, as the forms list them. */
export const passwordRules = (found: PasswordValidations) =>
  [
    rule('8 caracteres alfanuméricos', found.lengthValidationError),
    rule('Incluir ao menos uma letra maiúscula', found.uppercaseLetterValidationError),
    rule('Incluir ao menos um número', found.numberValidationError),
    rule('Nova senha deve ser igual a confirmação', found.equalsPasswordValidationError),
  ].map((shown) => ({
    ...shown,
    accessibilityLabel: `${shown.label}. ${shown.ruleSuccess ? 'Válido' : 'Inválido'}`,
  }));

/** The PINs that are not allowed, as the forms list them. */
export const cardPinRules = (found: CardPinValidations) => [
  rule('O mesmo número sequencialmente, como: 1101', found.numberSequenceValidationError),
  rule('Números sequenciais, como: 1234', found.numberSequenceContinuousValidationError),
  rule('Sua data de nascimento', found.numberIsBirthDateValidationError),
];

/** The properties of a `TipRulesHelper`. If `isBroken` is undefined, it shows no result. */
const rule = (label: string, isBroken: boolean | undefined) => ({
  label,
  showRuleIndicator: isBroken !== undefined,
  ruleSuccess: isBroken === false,
});

/**
 * Pass rule flags alone, because a true value under any key turns enableSubmitButton off. This
 * const stands below its callers, which works because they run after the module has loaded.
 */
const withSubmit = <Found extends Record<string, boolean>>(errors: Found) => ({
  ...errors,
  enableSubmitButton: !Object.values(errors).includes(true),
  showValidations: true,
});
