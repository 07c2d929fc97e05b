export { AmountRows, type AmountRowsProps } from './AmountRows';
export { Money, type MoneyProps } from './Money';
