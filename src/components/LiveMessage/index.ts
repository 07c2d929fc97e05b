export { LiveMessage } from './LiveMessage';
