import type { ParamsOf } from './params';

export const TOKEN_SCREEN = {
  TOKEN: 'token/token',
} as const;

export type TokenParams = ParamsOf<typeof TOKEN_SCREEN>;
