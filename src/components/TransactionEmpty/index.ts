export { TransactionEmpty } from './TransactionEmpty';
