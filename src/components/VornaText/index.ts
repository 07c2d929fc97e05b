export { VornaText, type VornaTextProps } from './VornaText';
