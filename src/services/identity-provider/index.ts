export { authConfig, authorize } from './authorize';
export { codeOf, getErrorAuthorized } from './errors';
export { loginWithAuth0, registerInSSO, registrationWithAuth0 } from './signIn';
export { decodeClaims, getToken, getTokenFromStorage, type TokenClaims } from './token';
