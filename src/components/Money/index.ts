export { AmountRows } from './AmountRows';
export { Money } from './Money';
