export { type LeaveOptions, leaveSession } from './leaveSession';
export { logout } from './logout';
