export { authorize } from './authorize';
export { codeOf } from './errors';
export { loginWithAuth0, registerInSSO, registrationWithAuth0 } from './signIn';
export { decodeClaims, getToken, getTokenFromStorage, type TokenClaims } from './token';
