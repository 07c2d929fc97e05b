export { TheCheckbox, type TheCheckboxProps } from './TheCheckbox';
