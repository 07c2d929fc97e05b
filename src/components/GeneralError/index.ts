export { ErrorScreen } from './ErrorScreen';
export { GeneralError } from './GeneralError';
