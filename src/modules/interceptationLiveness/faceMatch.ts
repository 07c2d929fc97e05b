import { decodeJWT } from '@/services/identity-provider';
import { getItem, setItem } from '@/services/storage';

const DONE = 'alredyDoInterceptorLiveness';

/** Whether the face was recorded after the sign-in. The session token only knows the state before it. */
export const wasMatchedInThisSession = async () => (await getItem(DONE)) === 'true';

export const rememberMatch = () => setItem(DONE, 'true');

export const readSessionClaims = async () => decodeJWT((await getItem('token')) ?? '');
