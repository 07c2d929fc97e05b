export { type FormTextOptions, useFormText } from './useFormText';
