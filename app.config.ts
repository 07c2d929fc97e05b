import 'tsx/cjs';
import type { ConfigContext, ExpoConfig } from 'expo/config';
import { withMemoryForReleases, withOwnLook } from './native/android';
import {
  firebaseFiles,
  firebasePods,
  notificationIcon,
  withFirebasePods,
  withNotificationIcon,
  withSymbolsUpload,
} from './native/firebase';
import { withOtherApps } from './native/otherApps';
import {
  withNewestIntent,
  withPressedMessages,
  withRootComponentName,
  withStartForMessages,
} from './native/start';
import { version } from './package.json';
import { sandboxSettings } from './sandbox/settings';
import {
  type BuildSetting,
  type BuildSettings,
  buildSettings,
  optionalSettings,
} from './src/settings/names';
import { fontPlugin } from './src/theme/fontFiles';

const names = Object.keys(buildSettings) as BuildSetting[];

/**
 * Whether this is a production build. Xcode and Gradle read this file without setting NODE_ENV, so a
 * build setting in the environment also counts as a sign of a production build.
 */
const isProduction = () =>
  process.env.NODE_ENV === 'production' || names.some((name) => process.env[name]);

/** Production builds take all settings from the environment. Other builds use the sandbox. */
function readSettings(sandbox: string | undefined): BuildSettings {
  const given = names.filter((name) => process.env[name]);
  if (sandbox && given.length > 0) {
    throw new Error(
      `An app uses either the sandbox or build settings. Remove SANDBOX_ORIGIN or these settings, also from .env files: ${given.join(', ')}`,
    );
  }
  if (sandbox) return sandboxSettings(sandbox);
  const missing = names.filter((name) => !process.env[name] && !optionalSettings.includes(name));
  if (missing.length > 0) {
    throw new Error(`Build settings are missing from the environment: ${missing.join(', ')}`);
  }
  return Object.fromEntries(names.map((name) => [name, process.env[name] ?? ''])) as BuildSettings;
}

const cameraPermission =
  'A câmera é usada para fotografar receitas e notas fiscais, ler códigos e validar seu rosto.';
const photosPermission = 'Suas fotos são usadas para você enviar receitas e notas fiscais.';
const locationPermission =
  'Sua localização é usada para mostrar as farmácias e os estabelecimentos mais próximos de você.';
const motionPermission = 'O aplicativo não usa os dados de movimento do seu iPhone.';
const faceIDPermission = 'O Face ID é usado para você entrar no aplicativo sem digitar a senha.';

const splash = {
  backgroundColor: '#005357',
  image: './assets/splash.png',
  imageWidth: 200,
  // Android cuts the picture to a circle 192 wide.
  android: { imageWidth: 160 },
};

export default ({ config }: ConfigContext): ExpoConfig => {
  const sandbox =
    process.env.SANDBOX_ORIGIN ?? (isProduction() ? undefined : 'http://localhost:8090');
  const settings = readSettings(sandbox);
  const firebase = firebaseFiles(settings);
  const buildNumber = settings.APP_BUILD_NUMBER || '1';

  const app: ExpoConfig = {
    ...config,
    name: 'Tavelmira',
    slug: 'tavelmira-benefits',
    version,
    orientation: 'portrait',
    scheme: settings.APP_IDENTIFIER,
    userInterfaceStyle: 'light',
    icon: './assets/icon.png',
    ios: {
      bundleIdentifier: settings.APP_IDENTIFIER,
      buildNumber,
      googleServicesFile: firebase.ios,
      supportsTablet: false,
      // Xcode changes the value to "production" when it signs the app for the store.
      entitlements: { 'aps-environment': 'development' },
      infoPlist: {
        UIBackgroundModes: ['remote-notification'],
        // The language of the system's own pickers, menus and buttons inside the app.
        CFBundleDevelopmentRegion: 'pt-BR',
        CFBundleLocalizations: ['pt-BR'],
      },
    },
    android: {
      package: settings.APP_IDENTIFIER,
      versionCode: Number(buildNumber),
      adaptiveIcon: {
        foregroundImage: './assets/adaptive-icon.png',
        monochromeImage: './assets/monochrome-icon.png',
        backgroundColor: '#005357',
      },
      googleServicesFile: firebase.android,
      allowBackup: false,
      permissions: ['android.permission.POST_NOTIFICATIONS'],
      blockedPermissions: [
        'android.permission.SYSTEM_ALERT_WINDOW',
        // Firebase's analytics would ask for this permission and read the advertising id.
        'com.google.android.gms.permission.AD_ID',
      ],
    },
    web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
    plugins: [
      fontPlugin,
      ['expo-splash-screen', splash],
      ['expo-camera', { cameraPermission, microphonePermission: false, recordAudioAndroid: false }],
      ['expo-image-picker', { cameraPermission, photosPermission, microphonePermission: false }],
      [
        'expo-location',
        {
          locationWhenInUsePermission: locationPermission,
          locationAlwaysAndWhenInUsePermission: locationPermission,
          locationAlwaysPermission: false,
          // The app never asks for these data. But a library could, and Apple refuses such apps without a text.
          motionUsagePermission: motionPermission,
        },
      ],
      ['react-native-maps', { androidGoogleMapsApiKey: settings.GOOGLE_MAPS_ANDROID_KEY }],
      ['expo-local-authentication', { faceIDPermission }],
      ['expo-secure-store', { faceIDPermission }],
      '@react-native-firebase/app',
      '@react-native-firebase/crashlytics',
      ['@react-native-firebase/messaging', { android: { notificationIcon } }],
      [
        'expo-build-properties',
        {
          ios: {
            useFrameworks: 'static',
            forceStaticLinking: firebasePods,
            // Without this setting, apps built with Xcode 27 crash at launch.
            enableSceneSupport: true,
          },
          // The PDF library and React Native both bring this file.
          android: { packagingOptions: { pickFirst: ['**/libc++_shared.so'] } },
        },
      ],
    ],
    extra: { settings, deviceSimulatorUrl: sandbox ? `${sandbox}/device` : '' },
  };
  return [
    withFirebasePods,
    withSymbolsUpload,
    withNotificationIcon,
    withRootComponentName,
    withNewestIntent,
    withStartForMessages,
    withPressedMessages,
    withOtherApps,
    withOwnLook,
    withMemoryForReleases,
  ].reduce((changed, plugin) => plugin(changed), app);
};
