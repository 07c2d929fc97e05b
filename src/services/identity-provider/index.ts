export { authorize } from './authorize';
export { codeOf } from './errors';
export { loginWithAuth0, registerInSSO, registrationWithAuth0 } from './signIn';
export {
  decodeClaims,
  decodeJWT,
  getToken,
  getTokenFromStorage,
  hasExpired,
  storeToken,
  type TokenClaims,
} from './token';
