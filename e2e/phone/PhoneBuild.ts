import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { Script } from 'node:vm';
import { placeholderOrigin } from '../../scripts/lib/builds';
import { codeIn, isForDevelopment } from '../../scripts/lib/phoneBuild';
import type { Platform } from './Phone';

/** What is installed on a phone. */
export interface PhoneBuild {
  platform: Platform;
  /** The app's whole code. */
  script: Script;
  /** Where the phone has it from. */
  address: string;
  /** The embedded configuration, as JSON. */
  config: string;
  /** How the addresses begin of which the app may ask whether another app opens them. */
  schemes: string[];
  /** The permissions that Android's manifest names, or the names in the iPhone's Info.plist. */
  declarations: string[];
}

/** Takes a build out of its folder, for services at the given address. */
export function readBuild(folder: string, platform: Platform, sandbox: string): PhoneBuild {
  const code = join(folder, codeIn(folder));
  const text = readFileSync(join(folder, 'config.json'), 'utf8');
  const { _internal, ...config } = JSON.parse(text.replaceAll(placeholderOrigin, sandbox));
  const { android, ios } = _internal.modResults;
  // What people have speaks to Firebase itself; in development the sandbox answers for it.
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

/** Others are named to be left out, which the libraries would bring. */
const nameOfPermission = ({ $: permission }: { $: Record<string, string> }) =>
  permission['tools:node'] === 'remove' ? '' : (permission['android:name'] ?? '');

/** Not there: what development builds would like to tell it is lost. */
export const developmentServer = 'http://localhost:8081';
