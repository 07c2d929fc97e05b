export { FieldMessage } from './FieldMessage';
export { TextFieldCleanComponent, type TextFieldCleanProps } from './TextFieldCleanComponent';
