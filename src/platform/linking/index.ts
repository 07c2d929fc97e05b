/*
 * Plays a phone with a chosen set of apps: web pages can always be opened, other addresses only if
 * the simulated device's state lists their scheme.
 */
import { simulatedDevice } from '@/platform/simulated-device';
import type { Linking } from './types';
import { withoutBlanks } from './withoutBlanks';

export { dialler } from './dialler';

export const linking: Linking = {
  async open(address) {
    const url = withoutBlanks(address);
    if (!(await linking.canOpen(url))) return false;
    simulatedDevice.report('opened', { url });
    // A browser can't open other apps. The sandbox's log shows which address the app wanted to open.
    try {
      // With `noopener` the browser returns null even if the tab opens, so the result can't show
      // success and isn't used.
      if (isWebPage(url)) globalThis.open?.(url, '_blank', 'noopener,noreferrer');
      return true;
    } catch {
      return false;
    }
  },
  async canOpen(url) {
    const { schemes } = await simulatedDevice.getState();
    // "TEL:123" gives "tel", so the list has to hold schemes in lower case and without the colon.
    return isWebPage(url) || schemes.includes(url.split(':')[0]?.toLowerCase() ?? '');
  },
  async openSettings() {
    simulatedDevice.report('opened', { url: 'app-settings:' });
  },
};

const isWebPage = (url: string) => /^https?:/i.test(url);
