export { BalanceCardError } from './BalanceCardError';
