export { TextFieldBlank, type TextFieldBlankProps } from './TextFieldBlank';
