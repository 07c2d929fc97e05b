import { simulatedDevice } from '@/platform/simulated-device';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async setText(text) {
    simulatedDevice.report('copied', { text });
    await globalThis.navigator?.clipboard?.writeText(text);
  },
};
