export { addRefundProduct } from './addRefundProduct';
export { useRefund } from './useRefund';
