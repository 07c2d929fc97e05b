export { SelectUser } from './SelectUser';
