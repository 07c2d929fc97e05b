export {
  type AuthActions,
  AuthenticationContextProvider,
  type AuthState,
  useAuthService,
} from './AuthenticationContext';
export { checkPassword, type PasswordCheck } from './checkPassword';
export { decodedToken } from './decodedToken';
export { readSession, reportExpiry } from './readSession';
export { type LoginErrorCode, SIGN_IN_FALLBACK } from './signInFailure';
export { type InitialAuthState, InitialAuthStates } from './startUpCheck';
