import { copyFileSync, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import {
  type ConfigPlugin,
  withDangerousMod,
  withPodfile,
  withXcodeProject,
} from 'expo/config-plugins';
import type { BuildSettings } from '../src/settings/names';

/**
 * The paths of the two files that tell Firebase's libraries which project to use. Firebase's console
 * provides these files. Without them, made-up files are used, so that the native projects can be built.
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

export const projectFiles = {
  android: 'android/app/google-services.json',
  ios: 'ios/Tavelmira/GoogleService-Info.plist',
};

/** Stops the bundle of a release if its native project was created with a made-up file. */
export function refuseMadeUpFile(platform: 'android' | 'ios'): void {
  const path = projectFiles[platform];
  if (!existsSync(path) || !readFileSync(path, 'utf8').includes(project.key)) return;
  throw new Error(
    `The folder "${platform}" was created for development. Run "npx expo prebuild", then build again.`,
  );
}

/**
 * Links Firebase statically, as React Native is. This does not work with Swift packages. Also leaves out
 * the code that identifies people to advertisers. firebase.json switches off the rest of that code.
 */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (podfile) => {
    const names = ['AsStaticFramework', 'DisableSPM', 'AnalyticsWithoutAdIdSupport'];
    const lines = names.map((name) => `$RNFirebase${name} = true\n`).join('');
    const { contents } = podfile.modResults;
    if (!contents.includes(lines)) podfile.modResults.contents = `${lines}\n${contents}`;
    return podfile;
  });

/** Android shows the white shape of this picture beside notifications: 24 wide, at 4 pixels per unit. */
export const notificationIcon = './assets/notification-icon.png';

/** Copies the picture to the place in the Android project where Firebase's plugin expects it. */
export const withNotificationIcon: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    async (android) => {
      const { projectRoot, platformProjectRoot } = android.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, notificationIcon), join(folder, 'notification_icon.png'));
      return android;
    },
  ]);

/**
 * Sends the symbols of each build for the store to Crashlytics, so that crash reports name the native
 * functions. The symbols are listed as inputs, so that Xcode creates them before this step.
 */
export const withSymbolsUpload: ConfigPlugin = (config) =>
  withXcodeProject(config, (ios) => {
    const project = ios.modResults;
    const name = 'Upload symbols to Crashlytics';
    const kind = 'PBXShellScriptBuildPhase';
    if (project.pbxItemByComment(name, kind)) return ios;
    const symbols = '$(DWARF_DSYM_FOLDER_PATH)/$(DWARF_DSYM_FILE_NAME)';
    project.updateBuildProperty('DEBUG_INFORMATION_FORMAT', '"dwarf-with-dsym"', 'Release');
    project.addBuildPhase([], kind, name, project.getFirstTarget().uuid, {
      shellPath: '/bin/sh',
      shellScript: '"$PODS_ROOT/FirebaseCrashlytics/run"',
      inputPaths: [`"${symbols}"`, `"${symbols}/Contents/Resources/DWARF/$(PRODUCT_NAME)"`],
      runOnlyForDeploymentPostprocessing: true,
    });
    return ios;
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
