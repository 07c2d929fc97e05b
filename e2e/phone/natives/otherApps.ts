/*
 * Handles what leads out of the app: links, settings, shared and copied texts, the store's review
 * and the last step back. Nothing is really opened. Each successful action is reported to the
 * device instead, and the app gets the answer of a success. One object of link methods serves the
 * module names of both platforms.
 */
import type { Phone } from '../Phone';
import { type Natives, quiet } from '.';

interface Shared {
  message?: string;
  title?: string;
}

/** Opens other apps by links, and shares texts with them. */
export function otherAppModules(phone: Phone): Natives {
  const { build, device } = phone;
  const isIphone = phone.platform === 'ios';
  const schemeOf = (url: string) => url.split(':')[0]?.toLowerCase() ?? '';
  const isWebPage = (scheme: string) => /^https?$/.test(scheme);
  // 'telprompt' is looked up as 'tel', so 'telprompt:123' counts as installed if the device lists
  // 'tel'. Web pages need no entry.
  const isInstalled = (scheme: string) =>
    isWebPage(scheme) || device.state.schemes.includes(scheme.replace('telprompt', 'tel'));

  const links = {
    getInitialURL: async () => null,
    async canOpenURL(url: string) {
      const scheme = schemeOf(url);
      // The build must name a scheme before the app may ask about it. An undeclared scheme gives
      // false and a complaint, even if an app for it is installed.
      const mayAsk = isWebPage(scheme) || build.schemes.includes(scheme);
      if (!mayAsk) {
        phone.complain(
          `Asks whether it can open ${url}: native/otherApps.ts doesn't name ${scheme}`,
        );
      }
      return mayAsk && isInstalled(scheme);
    },
    async openURL(url: string) {
      // iPhones refuse addresses with unescaped special characters.
      if (isIphone && /[^\x21-\x7e]/.test(url)) throw new Error(`Unable to open URL: ${url}`);
      // Opening depends on the installed schemes alone. Unlike `canOpenURL`, it doesn't look at
      // what the build declares.
      if (!isInstalled(schemeOf(url))) throw new Error(`Could not open URL '${url}'`);
      device.report('opened', { url });
      return true;
    },
    openSettings: async () => device.report('opened', { url: 'app-settings:' }),
    ...quiet('addListener removeListeners'),
  };
  return {
    turbo: {
      IntentAndroid: links,
      LinkingManager: links,
      ShareModule: {
        async share({ message, title }: Shared) {
          device.report('shared', { text: message, title });
          return { action: 'sharedAction' };
        },
      },
      DeviceEventManager: { invokeDefaultBackPressHandler: () => device.report('left') },
    },
    expo: {
      ExpoClipboard: {
        async setStringAsync(text: string) {
          device.report('copied', { text });
          return true;
        },
      },
      ExpoStoreReview: {
        isAvailableAsync: async () => true,
        requestReview: async () => device.report('store-review'),
      },
    },
  };
}
