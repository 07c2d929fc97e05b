export { RadioMark } from './RadioMark';
export { TheRadio } from './TheRadio';
