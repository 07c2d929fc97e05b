/*
 * Asks the phone about enrolment only if it has the hardware, and reduces the answer of a
 * confirmation to its success flag.
 */
import { authenticateAsync, hasHardwareAsync, isEnrolledAsync } from 'expo-local-authentication';
import type { Biometrics } from './types';

export const biometrics: Biometrics = {
  isAvailable: async () => (await hasHardwareAsync()) && (await isEnrolledAsync()),
  async confirm(prompt) {
    const answer = await authenticateAsync({ promptMessage: prompt, cancelLabel: 'Cancelar' });
    return answer.success;
  },
};
