export { TextFieldCleanComponent, type TextFieldCleanProps } from './TextFieldCleanComponent';
