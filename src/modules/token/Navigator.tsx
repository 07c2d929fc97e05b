import { signedInStack } from '@/flows/stack';
import type { TokenParams } from '@/routes/token';
import { Token } from './Token';

/** The purchase code. */
export const TokenNavigator = signedInStack<TokenParams>({ screens: { 'token/token': Token } });
