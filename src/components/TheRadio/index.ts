export { TheRadio, type TheRadioProps } from './TheRadio';
