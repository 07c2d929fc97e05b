export { ChangeEmail } from './screens/ChangeEmail';
