export { SelectUser, type SelectUserProps } from './SelectUser';
