export {
  AuthenticationContextProvider,
  useAuthService,
} from './AuthenticationContext';
export { checkPassword, type PasswordCheck } from './checkPassword';
export { readSession, reportExpiry } from './readSession';
export { type LoginErrorCode, SIGN_IN_FALLBACK } from './signInFailure';
