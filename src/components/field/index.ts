export { type AutoComplete, autoCompleteType } from './autoComplete';
export { asText, type FieldInput, type FieldMeta, fieldError } from './binding';
export { splitFieldStyle } from './splitFieldStyle';
