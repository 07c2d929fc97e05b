export { CheckLogin } from './CheckLogin';
export { PrivateRoute } from './PrivateRoute';
export { useLeaveIfExpired } from './useLeaveIfExpired';
