export { FieldMessage } from './FieldMessage';
export { SvgComponent } from './SvgComponent';
export { TextFieldCleanComponent, type TextFieldCleanProps } from './TextFieldCleanComponent';
