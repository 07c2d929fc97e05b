import { decodeJWT } from '@/services/identity-provider';
import { getItem, setItem } from '@/services/storage';

const DONE = 'alredyDoInterceptorLiveness';

/** The session token keeps saying what was true at the sign-in; this says what came after it. */
export const wasMatchedInThisSession = async () => (await getItem(DONE)) === 'true';

export const rememberMatch = () => setItem(DONE, 'true');

export const readSessionClaims = async () => decodeJWT((await getItem('token')) ?? '');
