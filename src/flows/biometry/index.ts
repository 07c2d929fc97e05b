export { Biometry } from './Biometry';
