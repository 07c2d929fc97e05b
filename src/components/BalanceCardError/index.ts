export { BalanceCardError, type BalanceCardErrorProps } from './BalanceCardError';
