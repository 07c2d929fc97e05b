import { createSignal } from '@/services/signal';

/** Sent by any part of the app to open the sheet that offers to sign in by biometrics. */
export const biometryEvent = { biometryUserRequest: createSignal() };
