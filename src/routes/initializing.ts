/*
 * Names the single screen of its stack and gives it no parameters.
 */
import type { ParamsOf } from './params';

export const INITIALIZING_SCREEN = {
  INDEX: 'initializing/index',
} as const;

export type InitializingParams = ParamsOf<typeof INITIALIZING_SCREEN>;
