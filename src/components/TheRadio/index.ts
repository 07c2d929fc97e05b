export { TheRadio } from './TheRadio';
