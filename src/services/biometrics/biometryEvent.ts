import { createSignal } from '@/services/signal';

/** Through it any part of the app asks for the sheet that offers biometric sign-in. */
export const biometryEvent = { biometryUserRequest: createSignal() };
