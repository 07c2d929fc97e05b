export { SvgComponent } from './SvgComponent';
export { TextFieldCleanComponent, type TextFieldCleanProps } from './TextFieldCleanComponent';
