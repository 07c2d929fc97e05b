export { leaveProfile, leaveSession } from './leaveSession';
export { type LogoutOptions, logout } from './logout';
