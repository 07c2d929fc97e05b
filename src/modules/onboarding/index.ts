export { ChangeEmail } from './unconfirmed-email/ChangeEmail';
