export { FieldPassword } from './FieldPassword';
export { FieldText } from './FieldText';
