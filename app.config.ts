import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { sandboxSettings } from './sandbox/settings';
import {
  type BuildSetting,
  type BuildSettings,
  buildSettings,
  optionalSettings,
} from './src/settings/names';
import { fontPlugin } from './src/theme/fontFiles';

/** A production build takes every setting from its environment; all others speak to the sandbox. */
function readSettings(sandbox: string | undefined): BuildSettings {
  if (sandbox) return sandboxSettings(sandbox);
  const names = Object.keys(buildSettings) as BuildSetting[];
  const missing = names.filter((name) => !process.env[name] && !optionalSettings.includes(name));
  if (missing.length > 0) {
    throw new Error(`Build settings are missing from the environment: ${missing.join(', ')}`);
  }
  return Object.fromEntries(names.map((name) => [name, process.env[name] ?? ''])) as BuildSettings;
}

export default ({ config }: ConfigContext): ExpoConfig => {
  const sandbox =
    process.env.SANDBOX_ORIGIN ??
    (process.env.NODE_ENV === 'production' ? undefined : 'http://localhost:8090');
  const settings = readSettings(sandbox);

  return {
    ...config,
    name: 'Tavelmira',
    slug: 'tavelmira-benefits',
    version,
    orientation: 'portrait',
    scheme: settings.APP_IDENTIFIER,
    userInterfaceStyle: 'light',
    ios: { bundleIdentifier: settings.APP_IDENTIFIER, supportsTablet: false },
    android: { package: settings.APP_IDENTIFIER },
    web: { bundler: 'metro', output: 'single' },
    plugins: [fontPlugin],
    extra: { settings, deviceSimulatorUrl: sandbox ? `${sandbox}/device` : '' },
  };
};
