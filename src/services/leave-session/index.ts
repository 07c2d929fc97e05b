export { leaveSession } from './leaveSession';
export { logout } from './logout';
