export { TokenExpiredScreen } from './TokenExpiredScreen';
