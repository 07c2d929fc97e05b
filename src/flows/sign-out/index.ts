export { signOutToWelcome } from './signOutToWelcome';
