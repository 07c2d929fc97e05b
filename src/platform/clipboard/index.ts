import { setStringAsync } from 'expo-clipboard';
import { simulatedDevice } from '@/platform/simulated-device';
import type { Clipboard } from './types';

export const clipboard: Clipboard = {
  async setText(text) {
    simulatedDevice.report('copied', { text });
    // Browsers have `navigator.clipboard` only on localhost and with https. The library copies everywhere.
    await setStringAsync(text);
  },
};
