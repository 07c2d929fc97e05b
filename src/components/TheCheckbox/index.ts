export { CheckMark } from './CheckMark';
export { TheCheckbox, type TheCheckboxProps } from './TheCheckbox';
