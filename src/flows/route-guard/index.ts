export { CheckLogin } from './CheckLogin';
export { PrivateRoute } from './PrivateRoute';
