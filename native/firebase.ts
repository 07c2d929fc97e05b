import { existsSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidManifest,
  withPodfile,
} from 'expo/config-plugins';
import type { BuildSettings } from '../src/settings/names';

/**
 * The two files that tell Firebase's libraries which project is theirs. Firebase's console gives
 * them; development has none, and made-up ones let the native projects be built all the same.
 */
export function firebaseFiles(settings: BuildSettings) {
  return {
    android:
      settings.FIREBASE_ANDROID_FILE ||
      madeUp('google-services.json', androidFile(settings.APP_IDENTIFIER)),
    ios:
      settings.FIREBASE_IOS_FILE ||
      madeUp('GoogleService-Info.plist', iosFile(settings.APP_IDENTIFIER)),
  };
}

/**
 * Linked statically, as React Native is, Firebase can't come from Swift packages. What identifies people
 * to advertisers is left out; firebase.json switches it off where it is a part of the library.
 */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const names = ['AsStaticFramework', 'DisableSPM', 'AnalyticsWithoutAdIdSupport'];
    const lines = names.map((name) => `$RNFirebase${name} = true\n`).join('');
    const { contents } = podfile.modResults;
    if (!contents.includes(lines)) podfile.modResults.contents = `${lines}\n${contents}`;
    return podfile;
  });

/** Android draws notifications with the app icon's one-colour form, else with a grey square. */
export const withNotificationIcon: ConfigPlugin = (config) =>
  withAndroidManifest(config, (manifest) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@mipmap/ic_launcher_monochrome',
      'resource',
    );
    return manifest;
  });

export const firebasePods = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBCrashlytics',
  'RNFBFirestore',
  'RNFBInAppMessaging',
  'RNFBMessaging',
  'RNFBRemoteConfig',
  'RNFBStorage',
];

function madeUp(name: string, content: string): string {
  const path = `./.cache/firebase/${name}`;
  if (!existsSync(path)) {
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(path, content);
  }
  return path;
}

const project = { id: 'development', number: '100000000000', key: `A${'0'.repeat(38)}` };

const androidFile = (identifier: string) =>
  JSON.stringify({
    project_info: {
      project_number: project.number,
      project_id: project.id,
      storage_bucket: `${project.id}.invalid`,
    },
    client: [
      {
        client_info: {
          mobilesdk_app_id: `1:${project.number}:android:0000000000000000`,
          android_client_info: { package_name: identifier },
        },
        api_key: [{ current_key: project.key }],
      },
    ],
    configuration_version: '1',
  });

const iosFile = (identifier: string) => `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
  <key>API_KEY</key><string>${project.key}</string>
  <key>BUNDLE_ID</key><string>${identifier}</string>
  <key>GCM_SENDER_ID</key><string>${project.number}</string>
  <key>GOOGLE_APP_ID</key><string>1:${project.number}:ios:0000000000000000</string>
  <key>PLIST_VERSION</key><string>1</string>
  <key>PROJECT_ID</key><string>${project.id}</string>
  <key>STORAGE_BUCKET</key><string>${project.id}.invalid</string>
</dict>
</plist>
`;
