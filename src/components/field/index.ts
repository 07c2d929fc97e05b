export { type AutoComplete, autoCompleteType } from './autoComplete';
export { asText, type FieldInput, type FieldMeta, fieldError } from './binding';
export { keepCaret } from './keepCaret';
export { filledLetters, outlinedLetters } from './letterSizes';
export { loginKeyboard } from './loginKeyboard';
export { splitFieldStyle } from './splitFieldStyle';
