export { type RefundProductContent, SelectQuantityProductNew } from './SelectQuantityProductNew';
