import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { placeholderOrigin } from '../../scripts/lib/builds';
import { codeIn, isForDevelopment } from '../../scripts/lib/phoneBuild';
import type { Platform } from './Phone';

/** The app as it is installed on a phone. */
export interface PhoneBuild {
  platform: Platform;
  /** The app's code. */
  script: Script;
  /** The address from which the phone has loaded the code. */
  address: string;
  /** The app's configuration as JSON. */
  config: string;
  /** The address schemes for which the app may ask whether another app can open them. */
  schemes: string[];
  /** The permissions in Android's manifest, or the keys of the iPhone's Info.plist. */
  declarations: string[];
}

/** Reads a build from its folder. The app will use the services at the address `sandbox`. */
export function readBuild(folder: string, platform: Platform, sandbox: string): PhoneBuild {
  const code = join(folder, codeIn(folder));
  const text = readFileSync(join(folder, 'config.json'), 'utf8');
  const { _internal, ...config } = JSON.parse(text.replaceAll(placeholderOrigin, sandbox));
  const { android, ios } = _internal.modResults;
  // In development the app uses the sandbox in place of Firebase. Releases use Firebase's own libraries.
  if (!isForDevelopment(platform)) config.extra.deviceSimulatorUrl = '';
  return {
    platform,
    address: isForDevelopment(platform)
      ? `${developmentServer}/index.ts.bundle`
      : 'file:///main.jsbundle',
    script: new Script(readFileSync(code, 'utf8'), { filename: code }),
    config: JSON.stringify(config),
    schemes:
      platform === 'ios'
        ? ios.infoPlist.LSApplicationQueriesSchemes
        : [...JSON.stringify(android.manifest).matchAll(/"android:scheme":"([^"]+)"/g)].map(
            ([, scheme = '']) => scheme,
          ),
    declarations:
      platform === 'ios'
        ? Object.keys(ios.infoPlist)
        : android.manifest.manifest['uses-permission'].map(nameOfPermission),
  };
}

/** The name of a permission. Empty for entries that only remove a permission of a library. */
const nameOfPermission = ({ $: permission }: { $: Record<string, string> }) =>
  permission['tools:node'] === 'remove' ? '' : (permission['android:name'] ?? '');

/** Builds for development try to reach this server. There is none, so their messages are ignored. */
export const developmentServer = 'http://localhost:8081';
