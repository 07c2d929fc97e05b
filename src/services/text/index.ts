export {
  passwordCardAndConfirmationIsEquals,
  passwordCardHasMinimumLength,
  passwordCardHasNumber,
  passwordCardHasNumberSequence,
  passwordCardHasNumberSequenceContinuous,
  passwordCardIsBirthDate,
} from './cardPinRules';
export { isUrl, isValidEmail, isValueEmpty } from './checks';
export {
  clearWhiteSpaces,
  digitsOf,
  extensionOf,
  getAlphanumericOnly,
  maskCard,
  maskDigits,
  numberWithZeroLeft,
  trimEmail,
} from './format';
export { uuid } from './identifiers';
export { convertArrayToObject } from './lists';
export {
  allFirstLettersUpperCase,
  initials,
  isSameName,
  normalize,
  normalizeSlug,
  shortName,
  withoutAccents,
} from './names';
export {
  LONGEST_PASSWORD,
  passwordAndConfirmationIsEquals,
  passwordContainsOnlySpecialChars,
  passwordHasLowercaseLetter,
  passwordHasMinimumLength,
  passwordHasNumber,
  passwordHasUppercaseLetter,
  tooLongPassword,
} from './passwordRules';
