export { CheckMark } from './CheckMark';
export { TheCheckbox } from './TheCheckbox';
