export { useRefund } from './useRefund';
