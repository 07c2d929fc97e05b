export { GeneralError } from './GeneralError';
