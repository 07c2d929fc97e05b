export {
  type AuthActions,
  AuthenticationContext,
  AuthenticationContextProvider,
  type AuthState,
  useAuthService,
} from './AuthenticationContext';
export { decodedToken } from './decodedToken';
export { resetSession, useSessionReset } from './reset';
export type { LoginErrorCode } from './signInFailure';
export { startOver } from './startOver';
export { type InitialAuthState, InitialAuthStates } from './startUpCheck';
