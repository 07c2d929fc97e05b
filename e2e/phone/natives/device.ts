/*
 * Answers the app's questions about the phone's model, configuration, biometrics and location.
 * Values that tests can change are read from `device.state` at each call, while the platform and
 * the build are read once, when the modules are made. Location permissions go through
 * `permission`, with separate entries for use in the foreground and in the background.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import type { Phone } from '../Phone';
import type { Natives } from '.';
import { checkDeclared, permission } from './permissions';

/** The phone's model, sensors and permissions. */
export function deviceModules(phone: Phone): Natives {
  const { device, platform, build } = phone;
  const isIphone = platform === 'ios';

  const position = permission(phone, 'location');
  const positionAlways = permission(phone, 'location-always');
  // Answers for both the hardware and the enrolment, so a phone with "none" appears to have no
  // sensor at all.
  const isEnrolled = async () => device.state.biometrics !== 'none';

  return {
    turbo: {
      PermissionsAndroid: {
        requestPermission: async (name: string) => (await permission(phone, name).request()).status,
      },
    },
    expo: {
      ExponentConstants: {
        // On Android the configuration is a text.
        manifest: isIphone ? JSON.parse(build.config) : build.config,
        executionEnvironment: 'bare',
        deviceName: 'Phone',
        systemFonts: [],
        statusBarHeight: 24,
      },
      ExpoApplication: {
        applicationId: 'com.tavelmira.card',
        applicationName: 'Tavelmira',
        nativeApplicationVersion: JSON.parse(build.config).version,
        nativeBuildVersion: '1',
      },
      ExpoDevice: {
        isDevice: true,
        brand: isIphone ? 'Apple' : 'google',
        manufacturer: isIphone ? 'Apple' : 'Google',
        modelId: isIphone ? 'iPhone17,3' : null,
        modelName: isIphone ? 'iPhone 16' : 'Pixel 8',
        osName: isIphone ? 'iOS' : 'Android',
        osVersion: isIphone ? '18.0' : '14',
        deviceName: 'Phone',
      },
      ExpoSplashScreen: { hide: async () => undefined, preventAutoHideAsync: async () => true },
      ExpoKeepAwake: {},
      ExpoCrypto: {
        getRandomValues: (bytes: Uint8Array) => void randomFillSync(bytes),
        randomUUID,
      },
      ExpoLocalAuthentication: {
        hasHardwareAsync: isEnrolled,
        isEnrolledAsync: isEnrolled,
        async authenticateAsync() {
          checkDeclared(phone, 'biometrics');
          // Every state but "pass" ends as if the user had cancelled, as a result and not as an
          // exception.
          return device.state.biometrics === 'pass'
            ? { success: true }
            : { success: false, error: 'user_cancel' };
        },
      },
      ExpoLocation: {
        getForegroundPermissionsAsync: position.check,
        requestForegroundPermissionsAsync: position.request,
        getBackgroundPermissionsAsync: positionAlways.check,
        requestBackgroundPermissionsAsync: positionAlways.request,
        // With no last known position, the app has to ask for the current one.
        getLastKnownPositionAsync: async () => null,
        async getCurrentPositionAsync() {
          // The permission is checked before the position, so without permission the app gets this
          // error even if no position is set either.
          if (!(await position.check()).granted)
            throw new Error('Not authorized to use location services');
          if (!device.state.position) throw new Error('Current location is unavailable');
          // An accuracy in the state's position replaces the 20, because it is spread afterwards.
          // The time is the phone's, not the computer's.
          return {
            coords: { accuracy: 20, ...device.state.position },
            timestamp: phone.clock.now(),
          };
        },
      },
    },
  };
}
