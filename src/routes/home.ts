/*
 * Ties the tab names to their parameters; 'home/main' can take a push message's target, which may
 * also be left out.
 */
import type { PushTarget } from './inAppState';
import type { ParamsOf } from './params';

/** The tabs of the old interface's home. */
export const HOME_SCREEN = {
  HOME_MAIN: 'home/main',
  MEDICATIONS_OR_AUTHORIZED_NETWORK: 'medications-or-authorizedNetwork',
  EXTRACT_MAIN: 'extract/main',
  PROFILE_MAIN: 'profile/main',
} as const;

export type HomeParams = ParamsOf<typeof HOME_SCREEN, { 'home/main': PushTarget | undefined }>;
