/**
 * Names the module's one route for code that navigates or registers.
 */
export const INITIALIZING_SCREEN = {
  INDEX: 'initializing/index',
} as const;
