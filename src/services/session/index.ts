export { resetSession } from '@/services/session-reset';
export {
  type AuthActions,
  AuthenticationContextProvider,
  type AuthState,
  useAuthService,
} from './AuthenticationContext';
export { decodedToken } from './decodedToken';
export { readSession, reportExpiry } from './readSession';
export { type LoginErrorCode, SIGN_IN_FALLBACK } from './signInFailure';
export { startOver } from './startOver';
export { type InitialAuthState, InitialAuthStates } from './startUpCheck';
