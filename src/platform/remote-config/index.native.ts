/*
 * Offers Firebase Remote Config behind the app's own type. The choice between it and the sandbox
 * is made once, when the module loads.
 */
import { fetchAndActivate, getRemoteConfig, getString } from '@react-native-firebase/remote-config';
import { deviceSimulatorUrl } from '@/settings';
import { sandboxConfig } from './sandboxConfig';
import { toTexts } from './toTexts';
import type { RemoteConfig } from './types';

const firebaseConfig: RemoteConfig = {
  async setDefaults(values) {
    getRemoteConfig().defaultConfig = toTexts(values);
  },
  async fetchAndActivate() {
    await fetchAndActivate(getRemoteConfig());
  },
  async setMinimumFetchInterval(milliseconds) {
    const config = getRemoteConfig();
    // The current settings are spread first, so that the others, such as the fetch timeout, go
    // along unchanged.
    config.settings = { ...config.settings, minimumFetchIntervalMillis: milliseconds };
  },
  getText: (key) => getString(getRemoteConfig(), key),
};

export const remoteConfig = deviceSimulatorUrl ? sandboxConfig : firebaseConfig;
