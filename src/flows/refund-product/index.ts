export { SelectQuantityProductNew } from './SelectQuantityProductNew';
