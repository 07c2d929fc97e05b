import type { ParamsOf } from './params';

/** No screen uses this yet. The root route of the purchase code. */
export const tokenConfig = { frontEndUrl: 'token' } as const;

export const TOKEN_SCREEN = {
  TOKEN: 'token/token',
} as const;

export type TokenParams = ParamsOf<typeof TOKEN_SCREEN>;
