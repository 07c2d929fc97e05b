export { TextFieldBlank } from './TextFieldBlank';
