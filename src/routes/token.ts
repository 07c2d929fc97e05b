import type { ParamsOf } from './params';

export const TOKEN_SCREEN = {
  TOKEN: 'token/token',
} as const;

/** What a push message may open. */
export const TOKEN_FROM_PUSH = [TOKEN_SCREEN.TOKEN] as const;

export type TokenParams = ParamsOf<typeof TOKEN_SCREEN>;
