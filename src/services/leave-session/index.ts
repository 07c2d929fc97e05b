export { leaveSession } from './leaveSession';
